import { memo } from 'react';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { colors } from '@/ui/tokens/colors';
import {
  ICON_MARGIN_BOTTOM_BY_SIZE,
  ICON_MARGIN_RIGHT_BY_SIZE,
  ICON_SIZE,
  type SelectableCardSize,
} from './selectableCardMetrics';

type SelectableCardIconProps = { name: IconName; size?: SelectableCardSize; accessibilityLabel?: string };

export const SelectableCardIcon = memo(function SelectableCardIcon({
  name,
  size = 'md',
  accessibilityLabel,
}: SelectableCardIconProps) {
  return (
    <Icon
      name={name}
      size={ICON_SIZE[size]}
      color={colors.ink100}
      label={accessibilityLabel}
      style={{
        marginRight: ICON_MARGIN_RIGHT_BY_SIZE[size],
        marginBottom: ICON_MARGIN_BOTTOM_BY_SIZE[size],
      }}
    />
  );
});
