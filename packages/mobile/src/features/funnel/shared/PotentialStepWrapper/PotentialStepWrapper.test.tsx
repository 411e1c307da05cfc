import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { PotentialStepWrapper } from './PotentialStepWrapper';

// Tabs also stay open behind one another, without a movement to wait for.
const Steps = createBottomTabNavigator<{ First: undefined; Second: undefined }>();

function First() {
  const navigation = useNavigation<{ navigate: (name: 'Second') => void }>();
  const [visits, setVisits] = useState(1);
  const next = () => {
    setVisits(visits + 1);
    navigation.navigate('Second');
  };
  return (
    <PotentialStepWrapper buttonTitle="Go on" onNext={next}>
      <Text>Visit {visits}</Text>
    </PotentialStepWrapper>
  );
}

function Second() {
  const { goBack } = useNavigation();
  return (
    <PotentialStepWrapper>
      <Text onPress={goBack}>Return</Text>
    </PotentialStepWrapper>
  );
}

it('draws only the step in front, and keeps what the others remember', async () => {
  await render(
    <NavigationContainer>
      <Steps.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
        <Steps.Screen name="First" component={First} />
        <Steps.Screen name="Second" component={Second} />
      </Steps.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByRole('button', { name: 'Go on' }));
  expect(screen.queryByText(/Visit/, { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();

  await fireEvent.press(screen.getByText('Return'));
  expect(screen.getByText('Visit 2')).toBeVisible();
});
