import { useEffect, useEffectEvent, useState } from 'react';
import { refetchBookings } from '@/data/queries/bookingCache';
import { links } from '@/integrations/links/links';
import { tryOrReport } from '@/integrations/tryOrReport';
import { type Destination, openDestination, requiresSignIn, toHome } from './destinations';
import { readLink } from './readLink';

const refetchAndOpen = (destination: Destination) => {
  if (destination.screen === 'BookingShow') refetchBookings();
  openDestination(destination);
};

type LinkOptions = { isSignedIn: boolean; hasLaunched: boolean };

/** Opens links to our web site in the matching screens of the app. */
export const useLinks = ({ isSignedIn, hasLaunched }: LinkOptions) => {
  /** The destination of a link that arrived before or during the launch. It may also have to wait for the sign-in. */
  const [pendingDestination, setPendingDestination] = useState<Destination>();
  const canShow = (destination: Destination) => isSignedIn || !requiresSignIn(destination);

  const onLink = useEffectEvent((address: string) => {
    const destination = readLink(address);
    if (!hasLaunched) setPendingDestination(destination);
    else refetchAndOpen(canShow(destination) ? destination : toHome());
  });

  useEffect(() => links.onLink((address) => onLink(address)), []);
  useEffect(() => {
    tryOrReport(links.getOpeningLink).then((address) => {
      if (address) setPendingDestination(readLink(address));
    });
  }, []);

  const canOpen = hasLaunched && pendingDestination !== undefined && canShow(pendingDestination);
  useEffect(() => {
    if (!canOpen) return;
    refetchAndOpen(pendingDestination);
    setPendingDestination(undefined);
  }, [canOpen, pendingDestination]);
};
