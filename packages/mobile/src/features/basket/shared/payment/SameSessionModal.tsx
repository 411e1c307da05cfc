/*
 * Shows the warnings about a possible duplicate booking and lets the customer go on or go back.
 * Each answer is tracked before the dialog closes, and going on then calls `onPrimaryPress`. The
 * confirming button stays disabled for a moment after opening, while going back is possible at
 * once.
 */
import type { BasketMode } from '@tolvik/common/basket/basketModes';
import type { PotentialWarning } from '@tolvik/common/basket/basketState';
import type { UniverseReference } from '@tolvik/common/catalogue/references';
import { translate } from '@tolvik/common/texts/translate';
import { useEffect, useState } from 'react';
import { sameSessionModalTracking } from '@/integrations/tracking/events/funnel';
import { HtmlText } from '@/ui/html/HtmlText';
import { Modal } from '@/ui/modals/Modal';
import { ModalContent } from '@/ui/modals/ModalContent';

const t = translate('screens.summary.same_session_modal');

/**
 * Styles apply by tag, which is why each description is wrapped in a `div` below.
 */
const TAG_STYLES = { div: { textAlign: 'center' } } as const;

const REACTION_TIME_MS = 500;

/** The dialog can open after a request, under a finger that taps again: nobody has read it in the first half second. */
const useIsReadable = (isOpen: boolean) => {
  const [isReadable, setIsReadable] = useState(false);
  useEffect(() => {
    if (!isOpen) return;
    // Needed for a second opening, which would otherwise start with the `true` left by the first.
    setIsReadable(false);
    const timer = setTimeout(() => setIsReadable(true), REACTION_TIME_MS);
    // Closing after 200 ms cancels the remaining 300, so an old timer cannot enable the button
    // early in the next opening.
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isReadable;
};

type SameSessionModalProps = {
  isOpen: boolean;
  onClose: () => void;
  onPrimaryPress: () => void;
  warnings?: PotentialWarning[];
  /**
   * This and the props below are not used for display; they are collected in `context` and sent
   * with the tracking events.
   */
  universeReference: UniverseReference;
  userPublicId?: string;
  mode: BasketMode;
  currentScreen: string;
};

/** Asks for confirmation if the customer seems to book the same session twice. */
export function SameSessionModal({
  isOpen,
  onClose,
  onPrimaryPress,
  warnings = [],
  ...context
}: SameSessionModalProps) {
  const isReadable = useIsReadable(isOpen);
  // The first warning supplies the title, though the descriptions of all are listed. The hook
  // above has to run before the return for an empty list.
  const [first] = warnings;
  if (!first) return null;

  const choose = (option: 'keepGoing' | 'noCancel') => {
    sameSessionModalTracking({ ...context, eventType: 'DuplicateAlertClick', option });
    onClose();
    // Runs after `onClose`, so `onPrimaryPress` must not rely on anything that closing resets.
    if (option === 'keepGoing') onPrimaryPress();
  };
  return (
    <Modal
      isOpen={isOpen}
      onClose={() => {
        // Dismissing the dialog has its own event type; the two buttons go through `choose` and
        // send a click with the option.
        sameSessionModalTracking({ ...context, eventType: 'DuplicateAlertClose' });
        onClose();
      }}
      title={first.title}
      primaryButton={{
        children: t('.button.next'),
        isDisabled: !isReadable,
        onPress: () => choose('keepGoing'),
      }}
      secondaryButton={{ children: t('base.back'), onPress: () => choose('noCancel') }}
    >
      <ModalContent>
        {warnings.map(({ code, description }) => (
          <HtmlText key={code} html={`<div>${description}</div>`} tagStyles={TAG_STYLES} />
        ))}
      </ModalContent>
    </Modal>
  );
}
