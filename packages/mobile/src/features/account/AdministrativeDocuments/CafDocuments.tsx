import { translate } from '@tolvik/common/texts/translate';
import { DocumentsTab } from './DocumentsTab';

const text = translate('screens.caf_documents');

export const CafDocuments = () => (
  <DocumentsTab
    kind="caf"
    fileNameShorcut="CAF"
    emptyText={text('.no_documents')}
    testID="caf-documents-loaded"
  />
);
