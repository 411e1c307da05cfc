import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useAppSelector } from '@/data/store/store';
import { usePrismicAppNewsfeedPreviews } from '@/features/home/cms/newsfeedQueries';
import { ContactCard } from './ContactCard';
import { Newsfeed } from './Newsfeed/Newsfeed';
import { ReassuranceSection } from './Reassurance/ReassuranceSection';
import { SpotlightPrestations } from './Spotlight/SpotlightPrestations';
import { useIsTopLoaded } from './useIsTopLoaded';

type DiscoverSectionsProps = { onUniversePress: (universeRef: UniverseReference) => void };

/** News, recommended services and reassurance, below the customer's own bookings. */
export function DiscoverSections({ onUniversePress }: DiscoverSectionsProps) {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const news = usePrismicAppNewsfeedPreviews();
  const isTopLoaded = useIsTopLoaded({
    isSignedIn,
    isNewsLoading: news.state === 'idle' || news.state === 'loading',
  });

  if (!isTopLoaded) return null;
  return (
    <>
      <Newsfeed previews={news.document} redirectToLocationSelection={onUniversePress} />
      <SpotlightPrestations onPrestationPress={onUniversePress} />
      <ReassuranceSection />
      {isSignedIn ? <ContactCard /> : null}
    </>
  );
}
