/** A certificate for the services of one pro in a year, or in one month of it. */
export type AdministrativeDocumentRecord = {
  address: string;
  pro_first_name: string;
  pdf_url: string;
  year: number;
  month?: number | null;
};

/** `tax` is for the income tax declaration, `caf` for the family allowance. */
export type AdministrativeDocuments = {
  tax: AdministrativeDocumentRecord[];
  caf: AdministrativeDocumentRecord[];
};
