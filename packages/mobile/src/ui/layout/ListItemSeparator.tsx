import { StyleSheet } from 'react-native';
import { Separator } from '@/ui/cards/Separator';

const styles = StyleSheet.create({ separator: { marginHorizontal: 20 } });

/** A line between two rows of a list, with a margin on both sides. */
export const ListItemSeparator = () => <Separator style={styles.separator} />;
