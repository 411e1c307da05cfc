/*
 * Shows a signed-in customer their own name and phone number, and nothing to others. Missing name
 * parts are filtered out before joining, so no stray spaces appear, and a missing phone number
 * leaves no empty line.
 */
import type { UserRecord } from '@tolvik/common/user';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/typography/Text';

type UsualCustomerProps = { isSignedIn: boolean; user: Partial<UserRecord> };

const styles = StyleSheet.create({ lines: { marginTop: 5, gap: 2 } });

/** The contact details that the pro will get. */
export const UsualCustomer = ({ isSignedIn, user }: UsualCustomerProps) =>
  isSignedIn ? (
    <View style={styles.lines}>
      <Text>{[user.salutation, user.first_name, user.last_name].filter(Boolean).join(' ')}</Text>
      {user.phone ? <Text>{user.phone}</Text> : null}
    </View>
  ) : null;
