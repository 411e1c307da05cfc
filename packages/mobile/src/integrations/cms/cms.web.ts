import type { PrismicDocument } from '@prismicio/client';
import { buildConfig } from '@/core/config/buildConfig';
import { buildUrl } from '@/core/http/url';
import type { cms as phoneCms } from './cms';
import { fetchCms } from './fetchCms';

const searchMarketplace = async (query: Record<string, string>): Promise<PrismicDocument[]> => {
  const response = await fetchCms(
    buildUrl(buildConfig.TOLVIK_BASE_URL, '/cms/api/v2/documents/search', query),
  );
  return (await response.json()).results;
};

/** The articles that a test has set, or else those of the local marketplace. */
const getDocuments = async (lang: string, filter?: { q: string }) => {
  const testArticles = window.standInSettings?.cms;
  if (!testArticles) return searchMarketplace({ lang, ...filter });
  const documents = testArticles[lang] ?? [];
  if (documents === 'fail') throw new Error('The CMS does not respond');
  return documents as PrismicDocument[];
};

export const cms: typeof phoneCms = {
  getNewsfeed: (lang) => getDocuments(lang),
  getArticle: async (id, lang) => {
    const documents = await getDocuments(lang, { q: `[[at(document.id, "${id}")]]` });
    const article = documents.find((document) => document.id === id);
    if (!article) throw new Error('No documents were returned');
    return article;
  },
};
