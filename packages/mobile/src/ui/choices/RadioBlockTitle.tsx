import { StyleSheet } from 'react-native';
import { Title } from '@/ui/typography/Title';

const styles = StyleSheet.create({ title: { flexShrink: 1 } });

export const RadioBlockTitle = ({ title }: { title: string }) => (
  <Title.SM style={styles.title}>{title}</Title.SM>
);
