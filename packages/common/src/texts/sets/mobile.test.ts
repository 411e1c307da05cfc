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

/** French speaks of prices per hour and of "lui" or "elle"; English names the pro once more, or says "him" or "her". */
const NAMES_A_VALUE_IN_ONE_LANGUAGE = [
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

/** French says none as it says several. */
const ENGLISH_ONLY = ['basket.childcare.criteria.zero'];

it('says everything in both languages', () => {
  expect([...english.keys()].sort()).toEqual([...french.keys(), ...ENGLISH_ONLY].sort());
  expect([...french, ...english].filter(([, text]) => text.trim() === '')).toEqual([]);
});

it('names the same values in both languages', () => {
  const differing = [...french.keys()].filter(
    (key) => String(getPlaceholders(french.get(key))) !== String(getPlaceholders(english.get(key))),
  );
  expect(differing.sort()).toEqual(NAMES_A_VALUE_IN_ONE_LANGUAGE);
});

it('closes every bold run', () => {
  const isOpenAtTheEnd = (text: string) => text.split('**').length % 2 === 0;
  expect([...french, ...english].filter(([, text]) => isOpenAtTheEnd(text))).toEqual([]);
});
