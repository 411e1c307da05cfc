import type { TextTree } from '../translate';
import { mobile } from './mobile';

const flatten = (tree: TextTree, path = ''): [string, string][] =>
  Object.entries(tree).flatMap(([segment, node]) =>
    typeof node === 'string' ? [[path + segment, node]] : flatten(node, `${path}${segment}.`),
  );

const french = new Map(flatten(mobile.fr));
const english = new Map(flatten(mobile.en));

const getPlaceholders = (text = '') =>
  [...new Set(text.match(/\{\{.*?\}\}|%\{.*?\}/g))]
    .map((placeholder) => placeholder.replace(/[%{} ]/g, ''))
    .sort();

/** Texts with a placeholder in only one language, such as the pro's name in English where French has a pronoun. */
const KEYS_WITH_DIFFERENT_PLACEHOLDERS = [
  'components.administrative_documents_faq.questions.what_is_it.content',
  'screens.booking_infos.faq.questions.cleaning_changed.answer',
  'screens.booking_infos.give_tip.success',
  'screens.booking_infos.late_pro.modal.content.line_1',
  'screens.booking_infos.late_pro.modal.content.line_2',
  'screens.booking_status_details.content.order.paragraph_1.text.beauty',
  'screens.booking_status_details.content.order.paragraph_1.text.cleaning',
  'screens.booking_status_details.content.order.paragraph_1.text.haircut',
  'screens.booking_status_details.content.order.paragraph_1.text.massage',
  'screens.booking_status_details.content.order.paragraph_1.text.sports_coaching',
];

/** French uses the plural for zero. */
const ENGLISH_ONLY = ['basket.childcare.criteria.zero'];

it('has every text in both languages', () => {
  expect([...english.keys()].sort()).toEqual([...french.keys(), ...ENGLISH_ONLY].sort());
  expect([...french, ...english].filter(([, text]) => text.trim() === '')).toEqual([]);
});

it('uses the same placeholders in both languages', () => {
  const differing = [...french.keys()].filter(
    (key) => String(getPlaceholders(french.get(key))) !== String(getPlaceholders(english.get(key))),
  );
  expect(differing.sort()).toEqual(KEYS_WITH_DIFFERENT_PLACEHOLDERS);
});

it('closes every bold part', () => {
  const isOpenAtTheEnd = (text: string) => text.split('**').length % 2 === 0;
  expect([...french, ...english].filter(([, text]) => isOpenAtTheEnd(text))).toEqual([]);
});
