import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { useCloseThen } from '@/navigation/useCloseThen';

/** Opens and closes the sheet with the details of a cleaning. */
export const useCleaningPrestationDetails = () => {
  const navigation = useMainStackNavigation();
  const closeThen = useCloseThen();
  return {
    openCleaningPrestationDetails: (cleaningPrestationReference: string) =>
      navigation.navigate(SCREENS.CLEANING_PRESTATION_DETAILS, { cleaningPrestationReference }),
    closeCleaningPrestationDetails: () => closeThen(),
  };
};
