import { StyleSheet } from 'react-native';
import { Separator } from '@/ui/cards/Separator';

const styles = StyleSheet.create({ separator: { marginHorizontal: 20 } });

/** Stands between the rows of a list, short of its sides. */
export const ListItemSeparator = () => <Separator style={styles.separator} />;
