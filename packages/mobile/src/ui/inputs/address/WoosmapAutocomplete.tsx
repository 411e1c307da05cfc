import type { PostalAddress } from '@tolvik/common/address';
import {
  type AddressDetail,
  type AddressSuggestion,
  buildWoosmapAddress,
  EMPTY_ADDRESS,
  isValidWoosmapAddress,
} from '@tolvik/common/addressDetail';
import { translate } from '@tolvik/common/texts/translate';
import { addressValidator } from '@tolvik/common/validators/validators';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { type BlurEvent, Keyboard, StyleSheet, View, type ViewInstance, type ViewProps } from 'react-native';
import { networkErrorText } from '@/core/http/errorTexts';
import { useAddressDetailQuery, useAddressQuery } from '@/data/queries/addressSearch';
import { useAnnouncement } from '@/ui/alerts/useAnnouncement';
import { Loader } from '@/ui/layout/Loader';
import { Input, type InputProps } from '../Input';
import { SuggestionList } from './SuggestionList';

type WoosmapAutocompleteProps = Omit<ViewProps, 'onBlur' | 'onFocus'> &
  Pick<InputProps, 'error' | 'placeholder' | 'id' | 'name' | 'excluded' | 'onSubmitEditing'> & {
    apiKey: string;
    /** Called with an empty address when the customer types, and with the complete one when a suggestion is selected. */
    setAddressFields: (address: PostalAddress) => void;
    /** Called without an error once the address is complete. */
    setAddressError: (error?: string) => void;
    /** The address that was selected before, shown until the customer types. */
    formattedAddress?: string;
    isEditable?: boolean;
    onBlur?: (typed: string) => void;
  };

const t = translate('inputs.address');
const validate = addressValidator('address');

/** In browsers, the Tab key moves the focus from the field to the list below it, which must stay open. */
const isFocusMovingInto = (container: ViewInstance | null, { nativeEvent }: BlurEvent) => {
  const next = 'relatedTarget' in nativeEvent ? nativeEvent.relatedTarget : null;
  return typeof next === 'object' && next !== null && Boolean(container?.contains(next as ViewInstance));
};

// Shows the list in front of the fields that follow.
const styles = StyleSheet.create({ container: { zIndex: 1 } });

/** Searches for an address while the customer types. Only a suggestion of the search service can be selected. */
export function WoosmapAutocomplete({
  apiKey,
  setAddressFields,
  setAddressError,
  error,
  formattedAddress = '',
  placeholder = t('.placeholder'),
  id = 'formLocationSelection',
  name = 'addressAutocomplete',
  isEditable = true,
  onBlur,
  onSubmitEditing,
  style,
  ...viewProps
}: WoosmapAutocompleteProps) {
  const field = useRef<ViewInstance>(null);
  const [keyword, setKeyword] = useState('');
  const [isListHidden, setIsListHidden] = useState(false);
  const [isTouched, setIsTouched] = useState(false);
  const [hasTyped, setHasTyped] = useState(false);
  const [selected, setSelected] = useState<AddressSuggestion>();
  const search = useAddressQuery(keyword, { privateKey: apiKey });
  const detail = useAddressDetailQuery(selected?.public_id, { privateKey: apiKey });
  const suggestions = search.data ?? [];
  const isLoading = search.isFetching || detail.isFetching;
  // The chosen address replaces what the customer has typed.
  useAnnouncement(hasTyped ? formattedAddress : '');
  const hasFailed = search.failureCount > 0 || detail.failureCount > 0;

  const report = (address: PostalAddress) => {
    setAddressFields(address);
    setAddressError(validate(address));
  };

  const type = (text: string) => {
    setHasTyped(true);
    report(EMPTY_ADDRESS);
    setSelected(undefined);
    setIsListHidden(false);
    setKeyword(text);
  };

  const choose = (suggestion: AddressSuggestion) => {
    // The field hides its error while it has the focus.
    Keyboard.dismiss();
    setIsListHidden(true);
    setSelected(suggestion);
  };

  const handleBlur = (event: BlurEvent) => {
    if (isFocusMovingInto(field.current, event)) return;
    setIsListHidden(true);
    onBlur?.(keyword);
  };

  const handleAddressDetail = useEffectEvent((found: AddressDetail | null) => {
    if (!found || !isValidWoosmapAddress(found))
      return setAddressError(t('components.autocomplete_address.errors.address'));
    report(buildWoosmapAddress(found));
    setKeyword('');
  });

  // A layout effect, because the error of the typed text would flash before the address replaces it.
  useLayoutEffect(() => {
    if (detail.data !== undefined) handleAddressDetail(detail.data);
  }, [detail.data]);

  // The screen can also offer addresses of its own. The selected one replaces what the customer has typed.
  useEffect(() => {
    if (!formattedAddress) return;
    setKeyword('');
    setSelected(undefined);
  }, [formattedAddress]);

  return (
    <View ref={field} {...viewProps} style={[styles.container, style]}>
      <Input
        id={id}
        name={name}
        autoComplete="off"
        autoCorrect={false}
        editable={isEditable}
        error={isTouched && (hasFailed || (!isLoading && error))}
        message={hasFailed ? networkErrorText() : undefined}
        suffix={isLoading ? <Loader size="small" /> : undefined}
        placeholder={placeholder}
        value={keyword || formattedAddress}
        onBlur={handleBlur}
        onChangeText={type}
        onFocus={() => {
          setIsTouched(true);
          // Shows the list again if the customer has closed the keyboard without selecting an address.
          if (!selected || detail.isError) {
            setSelected(undefined);
            setIsListHidden(false);
          }
        }}
        onSubmitEditing={onSubmitEditing}
      />
      {search.isSuccess && !isListHidden && suggestions.length > 0 ? (
        <SuggestionList field={field} suggestions={suggestions} onChoose={choose} onBlur={handleBlur} />
      ) : null}
    </View>
  );
}
