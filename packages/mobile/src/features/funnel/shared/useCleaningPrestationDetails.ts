import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { useCloseThen } from '../useCloseThen';

/** The sheet that says what a cleaning includes. */
export const useCleaningPrestationDetails = () => {
  const navigation = useMainStackNavigation();
  const closeThen = useCloseThen();
  return {
    openCleaningPrestationDetails: (cleaningPrestationReference: string) =>
      navigation.navigate(SCREENS.CLEANING_PRESTATION_DETAILS, { cleaningPrestationReference }),
    closeCleaningPrestationDetails: () => closeThen(),
  };
};
