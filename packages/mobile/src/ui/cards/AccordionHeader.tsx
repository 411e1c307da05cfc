import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useTimingAnimation } from '@/ui/animation/useTimingAnimation';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { useRelativeWidth } from '@/ui/layout/useRelativeWidth';
import type { FontWeight } from '@/ui/tokens/fonts';
import { StandardText } from '@/ui/typography/StandardText';

/** On narrower phones, or with larger text, the preview is below the title. */
const MIN_WIDTH_FOR_PREVIEW = 330;
export const useIsPreviewBelow = () => useRelativeWidth() < MIN_WIDTH_FOR_PREVIEW;

const ICON_SIZE = 20;
const TOGGLE_ICON_SIZE = 12;
const ROTATION_MS = 300;
const GAP = 15;

/** The left margin of content that is aligned with the title. */
export const CONTENT_PADDING = ICON_SIZE + GAP;

export type AccordionHeaderProps = {
  title: string;
  icon?: IconName;
  iconColor?: string;
  iconLabel?: string;
  /** Shown while the accordion is closed. */
  titlePreview?: string;
  titleFontSize?: number;
  titleFontWeight?: FontWeight;
  titleColor?: string;
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', width: '100%' },
  icon: { marginRight: GAP },
  texts: { flexShrink: 1, marginRight: GAP },
  end: { flexGrow: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  // The chevron overlaps the margin of the title: keeps a long title from touching it.
  endWithChevron: { minWidth: 4 },
  endWithPreview: { minWidth: 110 },
  preview: { marginRight: TOGGLE_ICON_SIZE + GAP },
  chevron: { position: 'absolute', top: 3, right: 0 },
});

/** Points down while the accordion is closed, and up while it is open. */
function Chevron({ isOpen }: { isOpen: boolean }) {
  const target = isOpen ? 1 : 0;
  const rotation = useTimingAnimation(target, { from: target, duration: ROTATION_MS, easing: Easing.linear });
  const rotate = rotation.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={[styles.chevron, { transform: [{ rotate }] }]}>
      <Icon name="chevron-down" size={TOGGLE_ICON_SIZE} />
    </Animated.View>
  );
}

export function AccordionHeader({
  title,
  icon,
  iconColor,
  iconLabel,
  titlePreview,
  titleFontSize,
  titleFontWeight,
  titleColor,
  isOpen,
  hasChevron,
}: AccordionHeaderProps & { isOpen: boolean; hasChevron: boolean }) {
  const preview = isOpen ? undefined : titlePreview;
  const isPreviewBelow = useIsPreviewBelow();
  const endPreview = isPreviewBelow ? undefined : preview;
  return (
    <View style={styles.row}>
      {icon ? (
        <Icon name={icon} size={ICON_SIZE} color={iconColor} label={iconLabel} style={styles.icon} />
      ) : null}
      <View style={styles.texts}>
        <StandardText
          numberOfLines={isOpen ? undefined : 2}
          fontSize={titleFontSize}
          fontWeight={titleFontWeight}
          color={titleColor}
        >
          {title}
        </StandardText>
        {preview && isPreviewBelow ? (
          <StandardText maxFontSizeMultiplier={1.8}>{preview}</StandardText>
        ) : null}
      </View>
      <View
        style={[
          styles.end,
          hasChevron && styles.endWithChevron,
          Boolean(endPreview) && styles.endWithPreview,
        ]}
      >
        {endPreview ? <StandardText style={styles.preview}>{endPreview}</StandardText> : null}
        {hasChevron ? <Chevron isOpen={isOpen} /> : null}
      </View>
    </View>
  );
}
