import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useAppSelector } from '@/data/store/store';
import { usePrismicAppNewsfeedPreviews } from '@/features/home/cms/newsfeedQueries';
import { ContactCard } from './ContactCard';
import { Newsfeed } from './Newsfeed/Newsfeed';
import { ReassuranceSection } from './Reassurance/ReassuranceSection';
import { SpotlightPrestations } from './Spotlight/SpotlightPrestations';
import { useIsTopSettled } from './useIsTopSettled';

type IdeasProps = { onUniversePress: (universeRef: UniverseReference) => void };

/** What else there is to book, and why to trust us. */
export function Ideas({ onUniversePress }: IdeasProps) {
  const isSignedIn = useAppSelector((state) => state.users.isSignedIn);
  const news = usePrismicAppNewsfeedPreviews();
  const isTopSettled = useIsTopSettled({
    isSignedIn,
    areNewsAwaited: news.state === 'idle' || news.state === 'loading',
  });

  if (!isTopSettled) return null;
  return (
    <>
      <Newsfeed previews={news.document} redirectToLocationSelection={onUniversePress} />
      <SpotlightPrestations onPrestationPress={onUniversePress} />
      <ReassuranceSection />
      {isSignedIn ? <ContactCard /> : null}
    </>
  );
}
