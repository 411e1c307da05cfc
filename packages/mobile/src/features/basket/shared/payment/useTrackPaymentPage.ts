/*
 * Reports the arrival at the payment to the messenger, to Facebook and to the app's own tracking,
 * in one effect that runs when the screen mounts.
 */
import { useEffect, useEffectEvent } from 'react';
import { useCreateMobileTrackingEventMutation } from '@/data/queries/trackingEvents';
import { getAllPrestationsInBasket } from '@/data/store/slices/basket/selectors/prestations';
import { useAppSelector } from '@/data/store/store';
import { paymentPage } from '@/integrations/messenger/messengerEvents';
import { addedToCart, getFacebookRequiredParams } from '@/integrations/tracking/facebookEvents';
import { tryOrReport } from '@/integrations/tryOrReport';

type PaymentPage = { currentScreen: string; isRecurring: boolean };

/** Tracks once that the customer has reached the payment. */
export const useTrackPaymentPage = ({ currentScreen, isRecurring }: PaymentPage) => {
  const universe = useAppSelector(({ basket }) => basket.universe);
  const prestations = useAppSelector(getAllPrestationsInBasket);
  const { createTrackingEvent } = useCreateMobileTrackingEventMutation();

  // An effect event reads the current basket without making it a dependency, so later changes
  // don't track the page again. The first two events go out before the wait for the device
  // parameters and don't depend on it.
  const track = useEffectEvent(async () => {
    paymentPage(universe, isRecurring);
    addedToCart(universe);
    const deviceParams = await getFacebookRequiredParams();
    createTrackingEvent({
      name: 'ArrivedAtPaymentPage',
      source_url: currentScreen,
      content_ids: [universe, ...prestations],
      ...deviceParams,
    });
  });
  useEffect(() => {
    tryOrReport(() => track());
  }, []);
};
