/*
 * Renders a button that downloads the invoices of one booking as a PDF. `useDownload` supplies the
 * state: the button shows that it is loading while the download runs, and an alert appears below
 * it after an error.
 */
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, View } from 'react-native';
import { useDownload } from '@/data/downloads/useDownload';
import { orders } from '@/data/endpoints/orders';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';

const t = translate('components.download_invoices');

const styles = StyleSheet.create({ download: { gap: 15 } });

export function DownloadInvoices({ publicId }: { publicId: string }) {
  const { download, downloading, error } = useDownload({
    notifier: errorNotifier.notify,
    fileName: t('.filename', { id: publicId }),
    mimeType: 'application/pdf',
    path: orders.getInvoicesUrl(publicId),
  });
  // The button stays on screen next to the alert, so a failed download can be started again.
  return (
    <View style={styles.download}>
      <Button variant="secondary" size="lg" isLoading={downloading} onPress={download}>
        {t('.download')}
      </Button>
      {error ? <Alert type="error" content={t('.error')} /> : null}
    </View>
  );
}
