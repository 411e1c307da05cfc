import { createStackNavigator } from '@react-navigation/stack';
import { CreditCards } from './CreditCards';

const Stack = createStackNavigator<{ CreditCards: undefined }>();

/** The parent stack shows the header. */
export const PaymentMethodsStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
    <Stack.Screen name="CreditCards" component={CreditCards} />
  </Stack.Navigator>
);
