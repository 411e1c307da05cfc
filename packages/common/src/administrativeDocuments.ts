/** A certificate of what a pro did for the customer, in a year or in one of its months. */
export type AdministrativeDocumentRecord = {
  address: string;
  pro_first_name: string;
  pdf_url: string;
  year: number;
  month?: number | null;
};

/** For the income tax, and for the family allowance. */
export type AdministrativeDocuments = {
  tax: AdministrativeDocumentRecord[];
  caf: AdministrativeDocumentRecord[];
};
