import { useEffect, useEffectEvent, useState } from 'react';
import { forgetBooking } from '@/data/queries/refreshAnswers';
import { links } from '@/integrations/links/links';
import { tryOrReport } from '@/integrations/tryOrReport';
import { type Destination, isForCustomers, openDestination, toHome } from './destinations';
import { readLink } from './readLink';

const follow = (destination: Destination) => {
  if (destination.screen === 'BookingShow') forgetBooking(destination.params);
  openDestination(destination);
};

type LinkOptions = { isSignedIn: boolean; hasLaunched: boolean };

/** Opens what the links to our web site are about. */
export const useLinks = ({ isSignedIn, hasLaunched }: LinkOptions) => {
  /** Where the link leads that opened the app, until the app can show it. */
  const [opening, setOpening] = useState<Destination>();
  const canShow = (destination: Destination) => isSignedIn || !isForCustomers(destination);

  const onLink = useEffectEvent((address: string) => {
    const destination = readLink(address);
    if (!hasLaunched) setOpening(destination);
    else follow(canShow(destination) ? destination : toHome());
  });

  useEffect(() => links.onLink((address) => onLink(address)), []);
  useEffect(() => {
    tryOrReport(links.getOpeningLink).then((address) => {
      if (address) setOpening(readLink(address));
    });
  }, []);

  const canOpen = hasLaunched && opening !== undefined && canShow(opening);
  useEffect(() => {
    if (!canOpen) return;
    follow(opening);
    setOpening(undefined);
  }, [canOpen, opening]);
};
