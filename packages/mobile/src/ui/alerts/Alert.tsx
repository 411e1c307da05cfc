import { translate } from '@tolvik/common/texts/translate';
import { memo, useCallback } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useBoolean } from '@/data/hooks/useBoolean';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';
import {
  type AlertType,
  alertCloseButtonStyle,
  alertContainerStyle,
  alertIconStyle,
  alertTitleStyle,
  closeButtonsByType,
  colorsByType,
  namesByType,
} from './alertStyles';
import { type AlertContent, ContentAlert, isCustomContent } from './ContentAlert';
import { getAlertLines } from './getAlertLines';
import { useAnnouncement } from './useAnnouncement';
import { useScrollToAlert } from './useScrollToAlert';

const t = translate('alerts.default.buttons');

export type AlertProps = {
  type: AlertType;
  content?: AlertContent;
  title?: string;
  /** For a text with a countdown: the alert counts as new only when this changes. */
  announcementKey?: string;
  /** Whether to scroll to a new message that is out of sight. By default, only to errors. */
  shouldScroll?: boolean;
  hasIcon?: boolean;
  centered?: boolean;
  isClosable?: boolean;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const useClosableAlert = (onClose?: () => void) => {
  const { value: isClosed, setTrue: hide } = useBoolean(false);
  const onPress = useCallback(() => {
    onClose?.();
    hide();
  }, [onClose, hide]);
  return { isClosed, onPress };
};

export const Alert = memo(function Alert({
  type,
  content,
  title,
  announcementKey,
  shouldScroll = type === 'error',
  hasIcon = true,
  centered = false,
  isClosable = false,
  onClose,
  style,
  testID,
}: AlertProps) {
  const { isClosed, onPress } = useClosableAlert(onClose);
  const lines = isCustomContent(content) ? [] : getAlertLines(content);
  const messages = isClosed ? [] : [title ?? '', ...lines].filter(Boolean);
  const announcement = useAnnouncement(
    messages.join('\n'),
    type === 'error' ? 'assertive' : 'polite',
    announcementKey,
  );
  const alert = useScrollToAlert({
    content,
    messages: messages.length > 0 && announcementKey ? [announcementKey] : messages,
    shouldScroll,
  });
  if (isClosed) return null;
  const color = colorsByType[type];
  return (
    <View
      ref={alert}
      role="alert"
      {...announcement}
      // On iOS, the buttons inside an accessible view are unreachable for screen readers.
      accessible={!isClosable && !isCustomContent(content)}
      style={[alertContainerStyle({ type, hasIcon, isClosable }), style]}
      testID={testID}
    >
      {title ? (
        <Text.SMBold color={color} centered={centered} style={alertTitleStyle}>
          {title}
        </Text.SMBold>
      ) : null}
      <ContentAlert type={type} content={content} centered={centered} />
      {hasIcon ? (
        <Icon name={namesByType[type]} size={15} color={color} style={alertIconStyle(type)} />
      ) : null}
      {isClosable ? (
        <IconButton
          type={closeButtonsByType[type]}
          label={t('.close')}
          size={20}
          iconName="no"
          iconSize={10}
          onPress={onPress}
          style={alertCloseButtonStyle}
        />
      ) : null}
    </View>
  );
});
