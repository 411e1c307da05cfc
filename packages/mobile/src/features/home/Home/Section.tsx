import { StyleSheet, View, type ViewProps } from 'react-native';
import { Title } from '@/ui/typography/Title';

const styles = StyleSheet.create({ title: { marginLeft: 20 } });

/** A titled part of the home screen. */
export const Section = ({ title, children, ...others }: ViewProps & { title: string }) => (
  <View {...others}>
    <Title.MD role="heading" style={styles.title}>
      {title}
    </Title.MD>
    {children}
  </View>
);
