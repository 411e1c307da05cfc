import type { PrismicDocument } from '@prismicio/client';
import type { cms as phoneCms } from './cms';

const read = (lang: string) => {
  const documents = window.standInSettings?.cms?.[lang] ?? [];
  if (documents === 'fail') throw new Error('The CMS does not answer');
  return documents as PrismicDocument[];
};

export const cms: typeof phoneCms = {
  getNewsfeed: async (lang) => read(lang),
  getArticle: async (id, lang) => {
    const article = read(lang).find((document) => document.id === id);
    if (!article) throw new Error('No documents were returned');
    return article;
  },
};
