import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { translate } from '@tolvik/common/texts/translate';
import { NotificationListItem } from './NotificationListItem';
import type { OrderMessage } from './orderMessages';

const t = translate('screens.home.notifications.messages');

type MessageRowProps = { message: OrderMessage; onPress: (message: OrderMessage) => void };

export function MessageRow({ message, onPress }: MessageRowProps) {
  const { pro, universe } = message.order;
  const title = getFormattedProJobDescription({ universe, proGender: pro?.gender || 'woman' });
  return (
    <NotificationListItem
      item={message}
      icon="message-bubble"
      color="primary100"
      title={t('.title')}
      // The pro may have left the order since.
      content={pro ? t('.content', { name: pro.first_name, title }) : (message.body?.text ?? '')}
      onPress={onPress}
    />
  );
}
