import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';

/** The sheet that says what a cleaning includes. */
export const useCleaningPrestationDetails = () => {
  const navigation = useMainStackNavigation();
  return {
    openCleaningPrestationDetails: (cleaningPrestationReference: string) =>
      navigation.navigate(SCREENS.CLEANING_PRESTATION_DETAILS, { cleaningPrestationReference }),
    closeCleaningPrestationDetails: () => navigation.goBack(),
  };
};
