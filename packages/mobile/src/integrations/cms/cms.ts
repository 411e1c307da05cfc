import { createClient, type PrismicDocument } from '@prismicio/client';
import { buildConfig } from '@/core/config/buildConfig';
import { fetchCms } from './fetchCms';

const NEWSFEED = 'app_homepage_newsfeed';
const PREVIEW_FIELDS = `{ ${NEWSFEED} { universe action preview { image title paragraph button_label } } }`;
const ARTICLE_FIELDS = `{ ${NEWSFEED} { body {
  ...on newsfeed_cta { non-repeat { ...non-repeatFields } }
  ...on slice_rich_text { non-repeat { ...non-repeatFields } }
} } }`;

const client = createClient('tolvik', {
  documentAPIEndpoint: buildConfig.PRISMIC_API_URL,
  fetch: fetchCms,
});

/** The articles of our editors. `lang` is a locale such as "fr-FR". Requests only the fields that the app shows. */
export const cms = {
  /** Newest first. */
  getNewsfeed: async (lang: string): Promise<PrismicDocument[]> => {
    const page = await client.getByType(NEWSFEED, {
      lang,
      graphQuery: PREVIEW_FIELDS,
      orderings: { field: 'document.last_publication_date', direction: 'desc' },
    });
    return page.results;
  },
  getArticle: (id: string, lang: string): Promise<PrismicDocument> =>
    client.getByID(id, { lang, graphQuery: ARTICLE_FIELDS }),
};
