/*
 * Loads the list of news and single articles from the CMS, and exposes each as a query state. Both
 * public hooks memoise a fetch function on the values it uses, the language and for an article
 * also its id, and pass it to the shared `useCmsQuery`. A change in the identity of that function
 * triggers a request, so passing a new function on every render would fetch again and again.
 */
import type { PrismicDocument } from '@prismicio/client';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { getCurrentCountry } from '@tolvik/common/country';
import { getI18nLocale } from '@tolvik/common/texts/translate';
import { useCallback, useEffect, useState } from 'react';
import { cms } from '@/integrations/cms/cms';
import type { CmsImage } from './PrismicImage';
import type { RichTextValue } from './richText/RichText';

/** The CMS has a version for each language and country: "en-FR" is the English version for France. */
const getPrismicLang = () => `${getI18nLocale()}-${getCurrentCountry()}`;

/**
 * Checking `state` narrows the other two fields. Each member declares the fields it lacks as
 * undefined, so that callers can destructure all three before they check.
 */
type CmsQueryState<Document> =
  | { state: 'idle' | 'loading'; document?: undefined; error?: undefined }
  | { state: 'loaded'; document: Document; error?: undefined }
  | { state: 'failed'; document?: undefined; error: Error };

/** Fetches on mount, and again when `fetchDocument` changes. Ignores the responses to earlier requests. */
const useCmsQuery = <Document>(fetchDocument: () => Promise<Document>) => {
  const [queryState, setQueryState] = useState<CmsQueryState<Document>>({ state: 'idle' });

  useEffect(() => {
    // Each run of the effect has its own flag. When the id changes from A to B, the cleanup for A
    // clears A's flag, so a late answer for A cannot overwrite B.
    let isCurrent = true;
    const updateState = (newState: CmsQueryState<Document>) => {
      if (isCurrent) setQueryState(newState);
    };
    setQueryState({ state: 'loading' });
    fetchDocument().then(
      (document) => updateState({ state: 'loaded', document }),
      (error) => updateState({ state: 'failed', error }),
    );
    return () => {
      isCurrent = false;
    };
  }, [fetchDocument]);

  return queryState;
};

export type Preview = {
  image?: CmsImage | null;
  title?: RichTextValue;
  paragraph?: RichTextValue;
  button_label?: string | null;
};

type NewsfeedDocument = {
  id: string;
  data: { universe: UniverseReference; action?: string | null; preview: Preview[] };
};

/**
 * A missing `preview` becomes an empty list, so that `hasPreview` can read its length and leave
 * the document out.
 */
const toNewsfeedDocument = ({ id, data }: PrismicDocument): NewsfeedDocument => ({
  id,
  data: { universe: data.universe, action: data.action, preview: data.preview ?? [] },
});

/** A part of an article. */
export type Slice = {
  slice_type: string;
  primary?: { rich_text?: RichTextValue; label?: string; type?: string };
};

type NewsfeedArticleDocument = { id: string; data?: { body?: Slice[] } };

const hasPreview = ({ data }: NewsfeedDocument) => data.preview.length > 0;

/** The news, latest first. Articles without a preview are left out, because their card would be empty. */
export const usePrismicAppNewsfeedPreviews = () => {
  const lang = getPrismicLang();
  const fetchDocument = useCallback(
    async () => (await cms.getNewsfeed(lang)).map(toNewsfeedDocument).filter(hasPreview),
    [lang],
  );
  return useCmsQuery(fetchDocument);
};

export const usePrismicAppNewsfeedArticle = (id: string) => {
  const lang = getPrismicLang();
  const fetchDocument = useCallback(
    async () => (await cms.getArticle(id, lang)) as NewsfeedArticleDocument,
    [id, lang],
  );
  return useCmsQuery(fetchDocument);
};
