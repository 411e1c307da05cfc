/*
 * Derives a customer's earlier addresses and certificates from their bookings, and stores nothing
 * itself. The list of certificates is computed again on every call, also when one PDF is
 * downloaded. The file name ties the two routes together: the list puts it into each `pdf_url`,
 * and the download route looks for the certificate that has the same name.
 */
import type { PostalAddress } from '@tolvik/common/address';
import type {
  AdministrativeDocumentRecord,
  AdministrativeDocuments,
} from '@tolvik/common/administrativeDocuments';
import { addressOf } from '../address.ts';
import { ownPastSessions, ownPotentials } from '../bookings/find.ts';
import { isPaidByTheHour } from '../bookings/paidByTheHour.ts';
import type { Order } from '../bookings/records.ts';
import { today } from '../clock.ts';
import { pdfResponse } from '../documents/pdf.ts';
import { type Call, type Handlers, notFound } from '../http/response.ts';
import { sandboxUrl, text } from '../http/text.ts';
import { findPro } from '../records/pros.ts';
import { requireAccount } from './requireAccount.ts';

/**
 * Keeps the first item for each key and the order of the list, so callers decide by sorting which
 * duplicate survives. For the keys a, b, a the third item is dropped, because `indexOf` finds its
 * key at index 0.
 */
const uniqueBy = <T>(list: T[], key: (item: T) => unknown) => {
  const keys = list.map(key);
  return list.filter((_, index) => keys.indexOf(keys[index]) === index);
};

type Certificate = { kind: 'tax' | 'caf'; period: string; session: Order };

/**
 * A tax certificate for each pro and past year of cleaning or childcare, and a family allowance certificate
 * for each pro and past month of childcare.
 */
const certificatesOf = (call: Call): Certificate[] => {
  // Periods are compared as strings with the current date in France. Only a year or month that is
  // over gets a certificate: a childcare session in March 2024 counts for the family allowance
  // from 1 April 2024.
  const now = today('FR');
  const certificates = ownPastSessions(call).flatMap((session): Certificate[] => {
    const { appointment, universe } = session.details;
    // The year and the month are the first 4 and 7 characters, such as "2024" and "2024-03".
    const [year = '', month = ''] = [appointment?.slice(0, 4), appointment?.slice(0, 7)];
    return [
      ...(isPaidByTheHour({ universe }) && year < now.slice(0, 4)
        ? [{ kind: 'tax' as const, period: year, session }]
        : []),
      ...(universe === 'childcare' && month < now.slice(0, 7)
        ? [{ kind: 'caf' as const, period: month, session }]
        : []),
    ];
  });
  // Several sessions with the same pro in one period share a file name, so they give a single
  // certificate, built from the first of them.
  return uniqueBy(certificates, fileName);
};

/**
 * Serves as the key for duplicates, as the last part of the URL and as the lookup key for the
 * download, so all three change together. A tax certificate for 2023 with pro 12 is
 * `tax-2023-12.pdf`.
 */
const fileName = ({ kind, period, session }: Certificate) => `${kind}-${period}-${session.pro}.pdf`;

const describe = (certificate: Certificate): AdministrativeDocumentRecord => {
  // The period "2024-03" gives the year 2024 and the month 3. A tax period such as "2024" has no
  // second part, so `month` is left out of the record.
  const [year, month] = certificate.period.split('-');
  return {
    address: certificate.session.details.address ?? '',
    pro_first_name: findPro(certificate.session.pro)?.first_name ?? '',
    pdf_url: sandboxUrl(`/api/v1/customer/administrative_documents/${fileName(certificate)}`),
    year: Number(year),
    ...(month && { month: Number(month) }),
  };
};

/**
 * Newest booking first, so that `uniqueBy` keeps the most recent version of an address that was
 * booked more than once.
 */
const previousAddresses = (call: Call) =>
  ownPotentials(call)
    .sort((one, other) => other.created_at.localeCompare(one.created_at))
    .map(({ details }) => addressOf(details));

/** The addresses of all bookings, and the certificates of past sessions. */
export const history: Handlers = {
  'GET /customer/previous_addresses': (call): { data: PostalAddress[] } => ({
    data: uniqueBy(previousAddresses(call), ({ address }) => address),
  }),

  'GET /customer/administrative_documents': (call): { data: AdministrativeDocuments } => {
    const certificates = certificatesOf(call);
    const ofKind = (wanted: Certificate['kind']) =>
      certificates.filter(({ kind }) => kind === wanted).map(describe);
    return { data: { tax: ofKind('tax'), caf: ofKind('caf') } };
  },

  'GET /customer/administrative_documents/:file': (call) => {
    // The search covers the caller's own certificates only, so the file name of another customer's
    // certificate ends in the same 404 as an unknown one.
    const found = certificatesOf(call).find((certificate) => fileName(certificate) === call.params.file);
    if (!found) {
      throw notFound(text('Ce document n’existe pas', 'There is no such document'));
    }
    const { user } = requireAccount(call);
    const { address, pro_first_name } = describe(found);
    return pdfResponse(found.kind === 'tax' ? 'Attestation fiscale' : 'Attestation CAF', [
      `Période : ${found.period}`,
      `Bénéficiaire : ${user.first_name} ${user.last_name}`,
      `Intervenant : ${pro_first_name}`,
      `Adresse : ${address}`,
    ]);
  },
};
