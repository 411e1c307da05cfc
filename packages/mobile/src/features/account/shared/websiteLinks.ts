import { buildConfig } from '@/core/config/buildConfig';
import { formatQuery } from '@/core/http/url';
import { browser } from '@/integrations/browser/browser';
import { tryOrReport } from '@/integrations/tryOrReport';

type Person = { firstName?: string; lastName?: string; email?: string; phone?: string | null };

const openPage = (address: string) => tryOrReport(() => browser.open(address));
const openOnWebSite = (path: string) => openPage(buildConfig.TOLVIK_BASE_URL + path);

export const openGeneralConditions = () => openOnWebSite('/conditions-generales');
export const openPrivacyPolicy = () => openOnWebSite('/politique-confidentialite');
export const openGiftCardsPotentialForm = () => openOnWebSite('/carte-cadeau/acheter');

/** The page to book a first meeting for regular childcare, prefilled with the customer's details. */
export const getRecurringChildcareCalendlyUrl = ({ firstName, lastName, email, phone }: Person) => {
  const name = [firstName, lastName].filter(Boolean).join(' ') || undefined;
  const query = formatQuery({ name, email, a1: phone ?? undefined });
  return `${buildConfig.CALENDLY_URL}/tolvik/presentation-garde-d-enfants-tolvik/?${query}`;
};

export const goToRecurringChildcareCalendly = (person: Person) =>
  openPage(getRecurringChildcareCalendlyUrl(person));
