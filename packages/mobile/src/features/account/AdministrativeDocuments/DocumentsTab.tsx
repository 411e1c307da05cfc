import type { AdministrativeDocuments } from '@tolvik/common/administrativeDocuments';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAdministrativeDocumentsQuery } from '@/data/queries/administrativeDocuments';
import { Alert } from '@/ui/alerts/Alert';
import { Separator } from '@/ui/cards/Separator';
import { ScreenLoader } from '@/ui/layout/ScreenLoader';
import { colors } from '@/ui/tokens/colors';
import { Text } from '@/ui/typography/Text';
import { AdministrativeDocument, type FileNameShortcut } from './AdministrativeDocument';
import { AdministrativeDocumentsFaq } from './AdministrativeDocumentsFaq';

type DocumentsTabProps = {
  kind: keyof AdministrativeDocuments;
  fileNameShorcut: FileNameShortcut;
  emptyText: string;
  testID: string;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  error: { marginTop: 10, marginHorizontal: 20 },
  empty: { margin: 20 },
  separator: { marginHorizontal: 20 },
});

/** Both tabs share one response, which holds a list of certificates for each of them. */
export function DocumentsTab({ kind, fileNameShorcut, emptyText, testID }: DocumentsTabProps) {
  const { documents, documentsError, refetchDocuments } = useAdministrativeDocumentsQuery();
  const { bottom } = useSafeAreaInsets();

  if (documentsError) {
    return (
      <View style={styles.screen} testID={testID}>
        <Alert type="error" content={documentsError} style={styles.error} />
      </View>
    );
  }
  if (!documents) return <ScreenLoader />;

  const list = documents[kind];
  return (
    <View style={styles.screen} testID={testID}>
      <FlatList
        testID="documents"
        data={list}
        keyExtractor={({ pdf_url }) => pdf_url}
        renderItem={({ item }) => (
          <AdministrativeDocument document={item} fileNameShorcut={fileNameShorcut} />
        )}
        ItemSeparatorComponent={DocumentSeparator}
        ListEmptyComponent={
          <Text centered color={colors.ink50} style={styles.empty}>
            {emptyText}
          </Text>
        }
        ListFooterComponent={list.length > 0 ? <AdministrativeDocumentsFaq /> : undefined}
        refreshing={false}
        onRefresh={refetchDocuments}
        contentContainerStyle={{ paddingBottom: bottom }}
      />
    </View>
  );
}

const DocumentSeparator = () => <Separator style={styles.separator} />;
