import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { createContext, type ReactNode, type RefObject, use } from 'react';
import {
  KeyboardAvoidingView,
  RefreshControl,
  type ScrollViewInstance,
  StyleSheet,
  View,
} from 'react-native';
import { type Edge, SafeAreaView, useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/ui/tokens/colors';
import { cs } from '@/ui/tokens/styles';
import { BottomWrapper } from './BottomWrapper';
import { DescriptionHeader } from './DescriptionHeader';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';

/** Whether a footer or the basket is shown below a screen: the screen then ignores the safe area at the bottom. */
export const HasFooterContext = createContext(false);

/** The sides where a screen must respect the safe area itself, because no header, tab bar or footer does. */
const useSafeAreaEdges = (): Edge[] => {
  const hasHeader = Boolean(use(HeaderHeightContext));
  const hasTabBar = Boolean(use(BottomTabBarHeightContext));
  const hasFooter = use(HasFooterContext);
  return [
    ...(hasHeader ? [] : ['top' as const]),
    ...(hasFooter || hasTabBar ? [] : ['bottom' as const]),
    'left',
    'right',
  ];
};

type ScreenLayoutProps = {
  children?: ReactNode;
  title?: string;
  text?: string;
  testID?: string;
  isScrollable?: boolean;
  hasMargin?: boolean;
  /** Shown in a panel at the bottom that does not scroll. */
  footer?: ReactNode;
  onRefresh?: () => void;
  ref?: RefObject<ScrollViewInstance | null>;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  scrolled: { flexGrow: 1 },
  header: { marginBottom: 10 },
  content: { flexGrow: 1 },
  /** A list inside the screen needs a limited height to scroll. */
  bounded: { flex: 1 },
  margins: { marginHorizontal: 20 },
});

/** The standard layout of a screen: a title and an introduction, the content, and a footer for the main buttons. */
export function ScreenLayout({
  children,
  title,
  text,
  testID,
  isScrollable = true,
  hasMargin = true,
  footer,
  onRefresh,
  ref,
}: ScreenLayoutProps) {
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const { bottom } = useSafeAreaInsets();
  const edges = useSafeAreaEdges();
  // The footer panel adds the safe area at the bottom itself.
  const needsBottomEdge = edges.includes('bottom') && !footer;

  const content = (
    <>
      <DescriptionHeader title={title} text={text} style={styles.header} />
      <View style={[isScrollable ? styles.content : styles.bounded, hasMargin && styles.margins]}>
        {children}
      </View>
    </>
  );

  return (
    <>
      <SafeAreaView
        edges={needsBottomEdge && !isScrollable ? edges : edges.filter((edge) => edge !== 'bottom')}
        style={styles.screen}
        testID={testID}
      >
        <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={headerHeight} style={cs.container}>
          {isScrollable ? (
            <KeyboardAwareScrollView
              ref={ref}
              refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
              style={cs.container}
              // The content scrolls behind the phone's home indicator. Only its end stays above it.
              contentContainerStyle={[styles.scrolled, needsBottomEdge && { paddingBottom: bottom }]}
              testID="container"
            >
              {content}
            </KeyboardAwareScrollView>
          ) : (
            <View style={cs.container} testID="container">
              {content}
            </View>
          )}
        </KeyboardAvoidingView>
      </SafeAreaView>
      {footer ? <BottomWrapper>{footer}</BottomWrapper> : null}
    </>
  );
}
