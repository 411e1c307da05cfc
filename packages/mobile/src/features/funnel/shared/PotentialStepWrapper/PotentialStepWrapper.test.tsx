/*
 * Moves between three tabs to check when a step's content is unmounted and what state survives.
 * First leads to a later step through its next button and to a dialog through a text, and both
 * lead back with Return. The first way drops the content of First, the second keeps it.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { withProviders } from '@/testing/withProviders';
import { PotentialStepWrapper } from './PotentialStepWrapper';

// Tabs, because they stay mounted in the background like the steps of a stack, but open without an animation.
const Steps = createBottomTabNavigator<{ First: undefined; PromoCodeModal: undefined; Second: undefined }>();

/**
 * Holds its state among the wrapper's children, so it would be back at 'top' if the wrapper had
 * unmounted them.
 */
function StatefulText() {
  const [place, setPlace] = useState('top');
  return <Text onPress={() => setPlace('bottom')}>At the {place}</Text>;
}

/**
 * Renders the wrapper and keeps the visits outside it, so the count outlives the children.
 */
function First() {
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  const [visits, setVisits] = useState(1);
  const next = () => {
    // Counts up before leaving: the 1 becomes 2, which is the number expected on return.
    setVisits(visits + 1);
    navigation.navigate('Second');
  };
  return (
    <PotentialStepWrapper buttonTitle="Go on" onNext={next}>
      <Text>Visit {visits}</Text>
      <StatefulText />
      <Text onPress={() => navigation.navigate('PromoCodeModal')}>Add a code</Text>
    </PotentialStepWrapper>
  );
}

const Return = () => <Text onPress={useNavigation().goBack}>Return</Text>;

/**
 * Passes no onNext, so this step must show no button.
 */
const Second = () => (
  <PotentialStepWrapper>
    <Return />
  </PotentialStepWrapper>
);

beforeEach(() =>
  render(
    <NavigationContainer>
      <Steps.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
        <Steps.Screen name="First" component={First} />
        <Steps.Screen name="PromoCodeModal" component={Return} />
        <Steps.Screen name="Second" component={Second} />
      </Steps.Navigator>
    </NavigationContainer>,
    withProviders(),
  ),
);

it('renders only the current step, and keeps the state of the others', async () => {
  await fireEvent.press(screen.getByRole('button', { name: 'Go on' }));
  // Hidden elements are included, because a background tab that is still mounted but merely hidden
  // would otherwise pass as unmounted.
  expect(screen.queryByText(/Visit/, { includeHiddenElements: true })).toBeNull();
  expect(screen.queryByRole('button')).toBeNull();

  await fireEvent.press(screen.getByText('Return'));
  expect(screen.getByText('Visit 2')).toBeVisible();
});

it('stays mounted behind a dialog, and keeps its state', async () => {
  await fireEvent.press(screen.getByText('At the top'));
  await fireEvent.press(screen.getByText('Add a code'));
  // The dialog covers the step, so the text is found only with hidden elements included.
  expect(screen.getByText('At the bottom', { includeHiddenElements: true })).toBeOnTheScreen();

  await fireEvent.press(screen.getByText('Return'));
  expect(screen.getByText('At the bottom')).toBeVisible();
});
