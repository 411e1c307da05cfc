import { translate } from '@tolvik/common/texts/translate';
import { DocumentsTab } from './DocumentsTab';

const t = translate('screens.tax_documents');

export const TaxDocuments = () => (
  <DocumentsTab
    kind="tax"
    fileNameShorcut="CI"
    emptyText={t('.no_documents')}
    testID="tax-documents-loaded"
  />
);
