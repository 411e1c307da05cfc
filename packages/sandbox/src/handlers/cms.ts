/*
 * Serves the articles in the format of the CMS. The first endpoint gives the ref and the document
 * types; the search turns the articles into documents in one language, then keeps a single one if
 * the query names an id. As a document's id ends with its language, the language has to be known
 * before the ids can be compared.
 */
import type { Language } from '@tolvik/common/country';
import type { Handlers } from '../http/response.ts';
import { text } from '../http/text.ts';
import { ARTICLES, type Article, type Block, pictureOfArticle } from '../records/articles.ts';

const DOCUMENT_TYPE = 'app_homepage_newsfeed';

/**
 * Returns an array because rich text is a list of blocks, which callers spread or flatten into
 * longer ones.
 */
const richText = (type: string, text: string) => [{ type, text, spans: [] }];

const blocksOf = (blocks: Block[], language: Language) =>
  blocks.flatMap(({ type, words }) => richText(type, words[language]));

const bodyOf = ({ body = [], title }: Article, language: Language) => [
  {
    slice_type: 'slice_rich_text',
    primary: {
      rich_text: [...richText('heading3', title[language]), ...blocksOf(body, language)],
    },
  },
  {
    slice_type: 'newsfeed_cta',
    primary: { label: text('Réserver', 'Book')[language], type: 'primary' },
  },
];

/** In the CMS, each translation of an article is a document with its own id. */
const toDocument = (article: Article, lang: string) => {
  // Any language but English gets the French words, though the document keeps the lang that was
  // asked for: "de-de" gives French text under an id ending in ".de-de".
  const language = lang.startsWith('en') ? 'en' : 'fr';
  // An article without a body has no page to open: its action is location_selection and its body
  // stays empty.
  return {
    id: `${article.id}.${lang}`,
    type: DOCUMENT_TYPE,
    lang,
    tags: [],
    alternate_languages: [],
    first_publication_date: article.published,
    last_publication_date: article.published,
    data: {
      universe: article.universe,
      action: article.body ? 'article' : 'location_selection',
      preview: [
        {
          image: {
            url: pictureOfArticle(article.id),
            alt: article.title[language],
            dimensions: { width: 600, height: 440 },
          },
          title: richText('heading4', article.title[language]),
          paragraph: blocksOf(article.preview, language),
          button_label: article.button[language],
        },
      ],
      body: article.body ? bodyOf(article, language) : [],
    },
  };
};

/** The CMS endpoints that its client library calls for the newsfeed and the articles. */
export const cms: Handlers = {
  'GET /cms/api/v2': () => ({
    refs: [{ id: 'master', ref: 'published', label: 'Master', isMasterRef: true }],
    languages: [],
    types: { [DOCUMENT_TYPE]: 'Newsfeed' },
    tags: [],
    forms: {},
  }),

  'GET /cms/api/v2/documents/search': ({ query }) => {
    // Reads the id out of a query such as document.id, "spring.en-gb". Without one, all articles
    // are returned.
    const id = /document\.id, ?"([^"]+)"/.exec(String(query.q))?.[1];
    // The language in the id wins over the lang parameter, or else the id could not match. This
    // takes the part after the first dot, so article ids must not contain dots.
    const lang = id?.split('.')[1] ?? String(query.lang ?? 'fr-FR');
    const documents = ARTICLES.map((article) => toDocument(article, lang.toLowerCase()));
    // Both sides are in lower case, so "spring.en-GB" finds "spring.en-gb". Article ids must
    // therefore be in lower case themselves.
    const results = id ? documents.filter((document) => document.id === id.toLowerCase()) : documents;
    return {
      page: 1,
      results_per_page: 20,
      results_size: results.length,
      total_results_size: results.length,
      total_pages: 1,
      next_page: null,
      prev_page: null,
      results,
    };
  },
};
