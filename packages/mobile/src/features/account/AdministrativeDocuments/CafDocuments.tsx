import { translate } from '@tolvik/common/texts/translate';
import { DocumentsTab } from './DocumentsTab';

const t = translate('screens.caf_documents');

export const CafDocuments = () => (
  <DocumentsTab
    kind="caf"
    fileNameShorcut="CAF"
    emptyText={t('.no_documents')}
    testID="caf-documents-loaded"
  />
);
