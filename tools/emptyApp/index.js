import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { createElement as draw } from 'react';
import { Text } from 'react-native';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const TopTabs = createMaterialTopTabNavigator();

const Home = () => draw(Text, null, 'Home');
const MainTabs = () => draw(Tabs.Navigator, null, draw(Tabs.Screen, { name: 'Home', component: Home }));
const Documents = () => draw(TopTabs.Navigator, null, draw(TopTabs.Screen, { name: 'All', component: Home }));

/** The smallest app with the same navigation libraries, for comparing start times. */
const App = () =>
  draw(
    NavigationContainer,
    null,
    draw(
      Stack.Navigator,
      null,
      draw(Stack.Screen, { name: 'MainTabs', component: MainTabs }),
      draw(Stack.Screen, { name: 'Documents', component: Documents }),
    ),
  );

registerRootComponent(App);
