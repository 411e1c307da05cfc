import { translate } from '@tolvik/common/texts/translate';
import { type ReactNode, useCallback, useRef, useState } from 'react';
import { FlatList, KeyboardAvoidingView, StyleSheet, View, type ViewInstance } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Picture } from '@/core/http/filePart';
import { Alert } from '@/ui/alerts/Alert';
import { Loader } from '@/ui/layout/Loader';
import { colors } from '@/ui/tokens/colors';
import { cs } from '@/ui/tokens/styles';
import { ChatItem } from './ChatItem';
import type { ChatMessage, ChatUser } from './chatMessages';
import { InputToolbar } from './InputToolbar';
import { usePicturePicker } from './usePicturePicker';

const t = translate('components');

type NewContent = { message?: string; image?: Picture };

type MessagesListProps = {
  /** The customer. */
  user: ChatUser;
  /** Only an order has a field to write a message: a request has no pro yet. */
  isOrder: boolean;
  publicId: string;
  /** Newest first. */
  messages: ChatMessage[];
  isLoading: boolean;
  messagesErrors: Error | null;
  createMessage: (content: NewContent) => void;
  avatar: ReactNode;
  recipient?: string;
  testID: string;
};

/**
 * A new message does not move the older ones that the customer reads. If the newest is less than 50 points away, the list
 * scrolls to the new one. Only for phones: browsers keep the place by themselves.
 */
const KEEP_READ_MESSAGES = { minIndexForVisible: 0, autoscrollToTopThreshold: 50 };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  error: { marginVertical: 10, marginHorizontal: 20 },
  messages: { paddingVertical: 10, paddingHorizontal: 20 },
  indicator: { paddingVertical: 5 },
});

/** The distance between the top of the window and the view with the returned `ref`. */
const useDistanceFromTop = () => {
  const ref = useRef<ViewInstance>(null);
  const [distanceFromTop, setDistanceFromTop] = useState(0);
  const onLayout = useCallback(() => {
    ref.current?.measureInWindow((_, y) => setDistanceFromTop(y));
  }, []);
  return { ref, onLayout, distanceFromTop };
};

/** The messages of a conversation, with the input field below. */
export const MessagesList = ({
  user,
  isOrder,
  publicId,
  messages,
  isLoading,
  messagesErrors,
  createMessage,
  avatar,
  recipient,
  testID,
}: MessagesListProps) => {
  const list = useRef<FlatList<ChatMessage>>(null);
  /** Returns to the newest messages, where the new one will appear. */
  const send = (content: NewContent) => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
    createMessage(content);
  };
  const { imageError, onAction } = usePicturePicker((image) => send({ image }));
  const { distanceFromTop, ...measured } = useDistanceFromTop();
  return (
    <View
      {...measured}
      role="region"
      aria-label={t('.messages.list')}
      // TalkBack would read the label, which is also the title of the tab.
      importantForAccessibility="no"
      testID={testID}
      style={styles.screen}
    >
      <SafeAreaView edges={['bottom', 'left', 'right']} style={cs.container}>
        <KeyboardAvoidingView
          behavior="padding"
          keyboardVerticalOffset={distanceFromTop}
          style={cs.container}
        >
          {messagesErrors ? <Alert type="error" content={messagesErrors} style={styles.error} /> : null}
          {imageError ? <Alert type="error" content={imageError} style={styles.error} /> : null}
          <FlatList
            ref={list}
            inverted
            maintainVisibleContentPosition={KEEP_READ_MESSAGES}
            // The list needs the focus so that the arrow keys can scroll it.
            tabIndex={0}
            data={messages}
            keyExtractor={({ _id }) => String(_id)}
            renderItem={({ item, index }) => (
              <ChatItem
                message={item}
                older={messages[index + 1]}
                newer={messages[index - 1]}
                user={user}
                avatar={avatar}
              />
            )}
            keyboardDismissMode="interactive"
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.messages}
          />
          {isLoading ? (
            <View style={styles.indicator}>
              <Loader />
            </View>
          ) : null}
          {isOrder ? (
            <InputToolbar
              publicId={publicId}
              recipient={recipient}
              onSend={(message) => send({ message })}
              onAction={onAction}
            />
          ) : null}
        </KeyboardAvoidingView>
      </SafeAreaView>
    </View>
  );
};
