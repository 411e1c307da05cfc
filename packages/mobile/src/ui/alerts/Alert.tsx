import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/typography/Text';
import { alertCloseButtonStyle, alertContainerStyle, alertIconStyle, alertTitleStyle } from './alertStyles';
import { type AlertType, closeButtonsByType, colorsByType, namesByType } from './alertTypes';
import { type AlertContent, ContentAlert, isCustomContent } from './ContentAlert';
import { getAlertLines } from './getAlertLines';
import { useSeenError } from './seenErrors';
import { useAnnouncement } from './useAnnouncement';
import { useClosableAlert } from './useClosableAlert';

const t = translate('alerts.default.buttons');

export type AlertProps = {
  type: AlertType;
  content?: AlertContent;
  title?: string;
  /** For a text with a countdown: screen readers on phones read the alert again only when this changes. */
  announcementKey?: string;
  hasIcon?: boolean;
  centered?: boolean;
  isClosable?: boolean;
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export const Alert = memo(function Alert({
  type,
  content,
  title,
  announcementKey,
  hasIcon = true,
  centered = false,
  isClosable = false,
  onClose,
  style,
  testID,
}: AlertProps) {
  const { isClosed, onPress } = useClosableAlert(onClose);
  const lines = isCustomContent(content) ? [] : getAlertLines(content);
  const text = [title, ...lines].filter(Boolean).join('\n');
  const announcement = useAnnouncement(
    isClosed ? '' : text,
    type === 'error' ? 'assertive' : 'polite',
    announcementKey,
  );
  useSeenError(content);
  if (isClosed) return null;
  const color = colorsByType[type];
  return (
    <View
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
