import { translate } from '@tolvik/common/texts/translate';
import { Platform, StyleSheet, TextInput, View } from 'react-native';
import { useDraft, writeDraft } from '@/data/queries/messageDrafts';
import { IconButton } from '@/ui/buttons/IconButton';
import { Press } from '@/ui/buttons/Press';
import { Icon } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import { getDefaultTextStyle } from '@/ui/typography/textStyles';

const t = translate('components.messages');

const SEND_SIZE = 36;

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingVertical: 7,
    // The icons have a margin of 6 points inside their buttons.
    paddingLeft: 14,
    paddingRight: 20,
    backgroundColor: colors.background,
  },
  composer: { flex: 1 },
  entry: {
    ...getDefaultTextStyle(),
    fontSize: 15,
    color: colors.ink100,
    minHeight: 46,
    maxHeight: 180,
    paddingVertical: 13,
    paddingLeft: 15,
    // Leaves space for the send button, which is inside the field.
    paddingRight: SEND_SIZE + 10,
    borderRadius: 23,
    backgroundColor: colors.ink10,
    // On phones, the field grows with its text by default.
    ...Platform.select({ web: { fieldSizing: 'content', outlineColor: colors.ink50, outlineWidth: 1 } }),
  },
  send: { position: 'absolute', right: 5, bottom: 5 },
  actions: { flexDirection: 'row' },
  action: { width: 34, height: 46, alignItems: 'center', justifyContent: 'center' },
});

const SOURCES = [
  { source: 'camera', icon: 'camera', label: '.image_camera' },
  { source: 'gallery', icon: 'picture', label: '.image_gallery' },
] as const;

type ActionsProps = { onAction: (source: 'camera' | 'gallery') => void };

/** Buttons that add a photo from the camera or from the gallery. */
const Actions = ({ onAction }: ActionsProps) => (
  <View style={styles.actions}>
    {SOURCES.map(({ source, icon, label }) => (
      <Press
        key={source}
        role="button"
        aria-label={t(label)}
        feedbackMode="reduceOpacity"
        onPress={() => onAction(source)}
        style={styles.action}
      >
        <Icon name={icon} size={22} />
      </Press>
    ))}
  </View>
);

type InputToolbarProps = {
  publicId: string;
  recipient?: string;
  onSend: (text: string) => void;
  onAction: (source: 'camera' | 'gallery') => void;
};

/** Reads the draft itself, so that typing re-renders only the toolbar and not the messages. */
export const InputToolbar = ({ publicId, recipient = '', onSend, onAction }: InputToolbarProps) => {
  const text = useDraft(publicId);
  const placeholder = t('.message_placeholder', { recipient });
  const send = () => {
    if (!text.trim()) return;
    writeDraft(publicId, '');
    onSend(text);
  };
  return (
    <View style={styles.toolbar}>
      <Actions onAction={onAction} />
      <View style={styles.composer}>
        <TextInput
          multiline
          value={text}
          onChangeText={(typed) => writeDraft(publicId, typed)}
          placeholder={placeholder}
          placeholderTextColor={colors.ink50}
          aria-label={placeholder}
          style={styles.entry}
        />
        <IconButton
          iconName="send"
          label={t('screens.booking_infos.pro.more_info.send_message')}
          size={SEND_SIZE}
          iconSize={16}
          onPress={send}
          style={styles.send}
        />
      </View>
    </View>
  );
};
