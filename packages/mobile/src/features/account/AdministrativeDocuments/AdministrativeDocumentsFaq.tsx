import { formatPricePerHour } from '@tolvik/common/format/prices';
import { translate } from '@tolvik/common/texts/translate';
import { useState } from 'react';
import { Faq } from '@/ui/cards/Faq';

const t = translate('components.administrative_documents_faq');

/** Example prices in the answers, in cents. */
const PRICE_PER_HOUR = 2490;
const PRICE_PER_HOUR_AFTER_TAX = 1245;

const QUESTIONS = [
  'what_is_it',
  'for_whom',
  'when',
  'how_to',
  'instant_tax_credit',
  'different_cleaning_pros',
  'childcare',
] as const;

const createQuestions = () => {
  const prices = {
    pricePerHour: formatPricePerHour(PRICE_PER_HOUR),
    pricePerHourAfterInstantTaxCredit: formatPricePerHour(PRICE_PER_HOUR_AFTER_TAX),
  };
  return QUESTIONS.map((question) => ({
    title: t(`.questions.${question}.title`),
    content: t(`.questions.${question}.content`, prices),
  }));
};

export function AdministrativeDocumentsFaq() {
  const [questions] = useState(createQuestions);
  return <Faq title={t('.title')} questions={questions} style={{ padding: 20 }} />;
}
