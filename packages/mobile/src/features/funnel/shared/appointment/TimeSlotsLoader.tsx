import { StyleSheet, View } from 'react-native';
import { Loader } from '@/ui/layout/Loader';

const styles = StyleSheet.create({ loader: { paddingVertical: 32 } });

/** Shown in place of days or hours while the time slots are loading. */
export const TimeSlotsLoader = () => (
  <View style={styles.loader}>
    <Loader size="small" />
  </View>
);
