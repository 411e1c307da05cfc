import { memo, type ReactNode, useCallback, useState } from 'react';
import { LayoutAnimation, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/ui/buttons/Press';
import { colors } from '@/ui/tokens/colors';
import { AccordionHeader, type AccordionHeaderProps, CONTENT_PADDING } from './AccordionHeader';

type SubtitleVisibility = 'always' | 'open' | 'close';

type AccordionProps = AccordionHeaderProps & {
  subtitle?: ReactNode;
  subtitleVisibility?: SubtitleVisibility;
  isOpen?: boolean;
  /** If false, the content is always visible. */
  withToggle?: boolean;
  /** If there is an icon, aligns the content with the title. */
  hasContentPadding?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const HEADER_MARGIN = 12;

const styles = StyleSheet.create({
  container: { width: '100%' },
  content: { marginTop: 10 },
  besideIcon: { marginLeft: CONTENT_PADDING },
  underTitle: { paddingLeft: CONTENT_PADDING },
});

const showSubtitle = (visibility: SubtitleVisibility, isOpen: boolean) =>
  visibility === 'always' || (visibility === 'open') === isOpen;

/** The customer can toggle the state, until a new value of the `isOpen` prop overrides it. */
const useOpenState = (isOpen: boolean) => {
  const [state, setState] = useState({ isOpen, prop: isOpen });
  if (state.prop !== isOpen) setState({ isOpen, prop: isOpen });
  const toggle = useCallback(() => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setState((current) => ({ ...current, isOpen: !current.isOpen }));
  }, []);
  return { isOpen: state.isOpen, toggle };
};

export const Accordion = memo(function Accordion({
  subtitle,
  subtitleVisibility = 'always',
  isOpen: isOpenProp = false,
  withToggle = true,
  hasContentPadding = true,
  children,
  style,
  iconColor = colors.primary100,
  titleFontWeight = 'bold',
  ...header
}: AccordionProps) {
  const { isOpen: isToggledOpen, toggle } = useOpenState(isOpenProp);
  const isOpen = isToggledOpen || !withToggle;
  const hasIcon = Boolean(header.icon);

  const headerRow = (
    <AccordionHeader
      {...header}
      iconColor={iconColor}
      titleFontWeight={titleFontWeight}
      isOpen={isOpen}
      hasChevron={withToggle}
    />
  );
  return (
    <View style={[styles.container, style]}>
      {withToggle ? (
        <Press role="button" aria-expanded={isOpen} hitSlop={HEADER_MARGIN} onPress={toggle}>
          {headerRow}
        </Press>
      ) : (
        headerRow
      )}
      {subtitle && showSubtitle(subtitleVisibility, isOpen) ? (
        <View style={hasIcon && styles.besideIcon}>{subtitle}</View>
      ) : null}
      {isOpen && children ? (
        <View style={[styles.content, hasIcon && hasContentPadding && styles.underTitle]}>{children}</View>
      ) : null}
    </View>
  );
});
