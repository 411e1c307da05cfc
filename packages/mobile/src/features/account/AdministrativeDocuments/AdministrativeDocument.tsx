import type { AdministrativeDocumentRecord } from '@tolvik/common/administrativeDocuments';
import { FORMATS, formatDate } from '@tolvik/common/dates/formatDate';
import { errorNotifier } from '@tolvik/common/errorNotifier';
import { capitalize } from '@tolvik/common/format/capitalize';
import { translate } from '@tolvik/common/texts/translate';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDownload } from '@/data/downloads/useDownload';
import { Alert } from '@/ui/alerts/Alert';
import { Button } from '@/ui/buttons/Button';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';

const t = translate('alerts');

/** Prefix of the downloaded files: CI for the tax credit, CAF for the family allowance. */
export type FileNameShortcut = 'CI' | 'CAF';

type Period = Pick<AdministrativeDocumentRecord, 'year' | 'month'>;

const getPeriodLabel = ({ year, month }: Period) =>
  month
    ? capitalize(formatDate(`${year}-${String(month).padStart(2, '0')}-01`, FORMATS.DATE.MONTH_YEAR))
    : String(year);

const getFileName = (
  shortcut: FileNameShortcut,
  { year, month, pro_first_name }: AdministrativeDocumentRecord,
) => [shortcut, 'tolvik', year, ...(month ? [month] : []), pro_first_name].join('_');

type AdministrativeDocumentProps = {
  document: AdministrativeDocumentRecord;
  fileNameShorcut: FileNameShortcut;
};

const styles = StyleSheet.create({
  container: { padding: 20, gap: 15 },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  // Enlarged, the button does not fit beside the description.
  wrapping: { flexWrap: 'wrap', gap: 10 },
  description: { maxWidth: '55%', gap: 5 },
});

export function AdministrativeDocument({ document, fileNameShorcut }: AdministrativeDocumentProps) {
  const { download, downloading, error } = useDownload({
    notifier: errorNotifier.notify,
    fileName: getFileName(fileNameShorcut, document),
    mimeType: 'application/pdf',
    path: document.pdf_url,
  });

  const { fontScale } = useWindowDimensions();
  return (
    <View style={styles.container}>
      <View style={[styles.row, fontScale > 1.2 && styles.wrapping]}>
        <View style={[styles.description, fontScale > 1.2 && { maxWidth: '100%' }]}>
          <Text.MDBold>{`${getPeriodLabel(document)} - ${document.pro_first_name}`}</Text.MDBold>
          <Text.SM color={colors.ink50}>{document.address}</Text.SM>
        </View>
        <Button variant="secondary" isLoading={downloading} onPress={download}>
          {t('.default.buttons.download')}
        </Button>
      </View>
      {error ? <Alert type="error" content={t('.unknown_try_again.message')} /> : null}
    </View>
  );
}
