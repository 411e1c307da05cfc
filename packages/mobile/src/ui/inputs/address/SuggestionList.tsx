import type { AddressSuggestion } from '@tolvik/common/addressDetail';
import { translate } from '@tolvik/common/texts/translate';
import { type RefObject, use, useEffect, useRef } from 'react';
import { type BlurEvent, StyleSheet, View, type ViewInstance } from 'react-native';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { Press } from '@/ui/buttons/Press';
import { ScrollViewContext } from '@/ui/layout/KeyboardAwareScrollView';
import { colors } from '@/ui/tokens/colors';
import { boxShadow } from '@/ui/tokens/shadows';
import { Text } from '@/ui/typography/Text';
import { INPUT_BORDER_RADIUS, INPUT_MARGIN_BOTTOM, INPUT_PADDING_HORIZONTAL } from '../inputMetrics';

type SuggestionListProps = {
  /** The list is shown below it. */
  field: RefObject<ViewInstance | null>;
  suggestions: AddressSuggestion[];
  onChoose: (suggestion: AddressSuggestion) => void;
  onBlur: (event: BlurEvent) => void;
};

const t = translate('inputs.address');

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    // Below the field, whose height follows the text size.
    top: '100%',
    marginTop: 4 - INPUT_MARGIN_BOTTOM,
    left: 0,
    right: 0,
    paddingVertical: 6,
    borderRadius: INPUT_BORDER_RADIUS,
    backgroundColor: colors.white100,
  },
  row: {
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: 8,
    paddingHorizontal: INPUT_PADDING_HORIZONTAL,
  },
});

/** In browsers, pressing the mouse button would take the focus from the field and hide the list before the click. */
const keepFocus = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

export const SuggestionList = ({ field, suggestions, onChoose, onBlur }: SuggestionListProps) => {
  const list = useRef<ViewInstance>(null);
  const { showSuggestions } = use(ScrollViewContext);
  // Runs at each render: browsers stop scrolling to the list when the customer types the next letter.
  useEffect(() => showSuggestions(field.current, list.current));
  useEffect(() => () => showSuggestions(), [showSuggestions]);
  useAnnouncement(t('.suggestions', { count: suggestions.length }));
  return (
    <View
      {...keepFocus}
      ref={list}
      onBlur={onBlur}
      style={[styles.list, boxShadow.normal]}
      testID="woosmap-listbox"
    >
      {suggestions.map((suggestion) => (
        <Press
          key={suggestion.public_id}
          role="button"
          feedbackMode="darkBackground"
          onPress={() => onChoose(suggestion)}
          style={styles.row}
        >
          <Text>{suggestion.description}</Text>
        </Press>
      ))}
    </View>
  );
};
