import type { PrismicDocument } from '@prismicio/client';
import { buildConfig } from '@/data/config/buildConfig';
import type { cms as phoneCms } from './cms';

/** Searches the articles of the local marketplace. */
const search = async (query: Record<string, string>): Promise<PrismicDocument[]> => {
  const address = `${buildConfig.TOLVIK_BASE_URL}/cms/api/v2/documents/search?${new URLSearchParams(query)}`;
  const response = await fetch(address);
  return (await response.json()).results;
};

const read = (lang: string) => {
  const documents = window.standInSettings?.cms?.[lang] ?? [];
  if (documents === 'fail') throw new Error('The CMS does not respond');
  return documents as PrismicDocument[];
};

export const cms: typeof phoneCms = {
  getNewsfeed: async (lang) => (window.standInSettings?.cms ? read(lang) : search({ lang })),
  getArticle: async (id, lang) => {
    const documents = window.standInSettings?.cms
      ? read(lang)
      : await search({ lang, q: `[[at(document.id, "${id}")]]` });
    const article = documents.find((document) => document.id === id);
    if (!article) throw new Error('No documents were returned');
    return article;
  },
};
