import type { PrismicDocument } from '@prismicio/client';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { useCallback } from 'react';
import { cms } from '@/integrations/cms/cms';
import { getPrismicLang } from './getPrismicLang';
import type { CmsImage } from './PrismicImage';
import type { Slice } from './PrismicSlice';
import type { RichTextValue } from './richText/RichText';
import { useCmsQuery } from './useCmsQuery';

export type Preview = {
  image?: CmsImage | null;
  title?: RichTextValue;
  paragraph?: RichTextValue;
  button_label?: string | null;
};

export type NewsfeedDocument = {
  id: string;
  data: { universe: UniverseReference; action?: string | null; preview: Preview[] };
};

const toNewsfeedDocument = ({ id, data }: PrismicDocument): NewsfeedDocument => ({
  id,
  data: { universe: data.universe, action: data.action, preview: data.preview ?? [] },
});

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
