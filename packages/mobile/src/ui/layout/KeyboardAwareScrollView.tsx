import {
  createContext,
  type RefObject,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Keyboard,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  TextInput,
  type ViewInstance,
} from 'react-native';
import { NOOP } from '@/core/config/noop';
import { findScrollView, measureArea, type ScrollArea, scrollToArea } from './scrollArea';

type ScrollViewAround = {
  /** False during the first render of the scroll view. */
  hasRendered: RefObject<boolean>;
  scrollToTop: () => void;
  /** Makes room for a list that covers the content below a field. Call it without arguments when the list closes. */
  showSuggestions: (field?: ViewInstance | null, list?: ViewInstance | null) => void;
};

/** For the children of the scroll view. */
export const ScrollViewContext = createContext<ScrollViewAround>({
  hasRendered: { current: true },
  scrollToTop: NOOP,
  showSuggestions: NOOP,
});

/** Scrolls to the top each time `message` changes, unless it is falsy. `Alert` scrolls to errors itself. */
export const useScrollToTopWhen = (message: unknown) => {
  const { scrollToTop } = use(ScrollViewContext);
  useEffect(() => {
    if (message) scrollToTop();
  }, [message, scrollToTop]);
};

/** Longer than a click. */
const CLOSING_DELAY = 300;

/** Scrolls to the focused field, or to the suggestions below it, each time the keyboard has opened. */
const useShowFocusedField = (scrollView: RefObject<ScrollViewInstance | null>, suggestions?: ScrollArea) => {
  const showFocusedField = useEffectEvent(() => {
    const view = scrollView.current;
    const field = TextInput.State.currentlyFocusedInput();
    if (view && field && findScrollView(field) === view)
      scrollToArea(view, suggestions ?? measureArea(view, field));
  });

  useEffect(() => {
    // Not earlier: iOS can't scroll to the end of the content before the keyboard is open.
    const subscription = Keyboard.addListener('keyboardDidShow', () => showFocusedField());
    return () => subscription.remove();
  }, []);
};

type KeyboardAwareScrollViewProps = Omit<ScrollViewProps, 'ref'> & {
  ref?: RefObject<ScrollViewInstance | null>;
};

/**
 * The scroll view of screens and dialogs with text fields. While the keyboard is open, the `KeyboardAvoidingView`
 * around it makes it smaller, and it scrolls to the focused field. iOS could do both with
 * `automaticallyAdjustKeyboardInsets`, but not for the card field, nor above a footer or in a dialog.
 */
export function KeyboardAwareScrollView({
  ref,
  contentContainerStyle,
  ...props
}: KeyboardAwareScrollViewProps) {
  const ownRef = useRef<ScrollViewInstance>(null);
  const scrollView = ref ?? ownRef;
  const [suggestions, setSuggestions] = useState<ScrollArea>();
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useShowFocusedField(scrollView, suggestions);
  const hasRendered = useRef(false);
  useEffect(() => {
    hasRendered.current = true;
  }, []);

  const showSuggestions = useCallback<ScrollViewAround['showSuggestions']>(
    (field, list) => {
      clearTimeout(closing.current);
      const view = scrollView.current;
      if (view && field && list) setSuggestions(measureArea(view, field, list));
      // In browsers, pressing the mouse button closes the list. If the page moved at once, the click would miss.
      else closing.current = setTimeout(() => setSuggestions(undefined), CLOSING_DELAY);
    },
    [scrollView],
  );

  useEffect(() => {
    if (scrollView.current && suggestions) scrollToArea(scrollView.current, suggestions);
  }, [scrollView, suggestions]);

  const context = useMemo(
    () => ({ hasRendered, scrollToTop: () => scrollView.current?.scrollTo({ y: 0 }), showSuggestions }),
    [scrollView, showSuggestions],
  );
  return (
    <ScrollViewContext value={context}>
      <ScrollView
        ref={scrollView}
        // Otherwise the first tap on a button would only close the keyboard.
        keyboardShouldPersistTaps="handled"
        // The suggestions don't belong to the layout, and phones only scroll to its end.
        contentContainerStyle={[contentContainerStyle, suggestions && { minHeight: suggestions.bottom }]}
        {...props}
      />
    </ScrollViewContext>
  );
}
