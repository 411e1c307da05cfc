/*
 * Turns a press on an hour into an update of the basket, either directly or after a question about
 * other pros. A disabled hour isn't ignored: its slot is kept in the modal object until the
 * customer answers.
 */
import { setTime } from '@tolvik/common/dates/formatTime';
import type { DateTime } from '@tolvik/common/dates/localDateTime';
import { PREVIOUS_PRO_CHOICES } from '@tolvik/common/pros/references';
import { useCallback } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch } from '@/data/store/store';
import { useModalObject } from '@/ui/modals/useModalObject';
import type { HourPress } from './Hour';

const { ONLY, IF_POSSIBLE } = PREVIOUS_PRO_CHOICES;

type Slot = Pick<HourPress, 'time' | 'hasNearPro'>;

/**
 * Handles a press on an hour. If the customer only wants certain pros and none of them is
 * available, first asks whether other pros may come.
 */
export const useHourChoice = (selectedDate: DateTime, hasNearProForSelectedDay: boolean) => {
  const dispatch = useAppDispatch();
  const { isOpen, open, close, value: slotWithoutPros } = useModalObject<Slot>();

  // The slot holds only a time of day, so it is combined with selectedDate before it goes to the
  // basket.
  const selectSlot = useCallback(
    ({ time, hasNearPro }: Slot) =>
      dispatch(
        actions.basket.updateAppointment(setTime(selectedDate, time), hasNearPro, hasNearProForSelectedDay),
      ),
    [dispatch, selectedDate, hasNearProForSelectedDay],
  );

  return {
    onHourPress: useCallback(
      ({ isDisabled, ...slot }: HourPress) => (isDisabled ? open(slot) : selectSlot(slot)),
      [open, selectSlot],
    ),
    isAskingForOtherPros: isOpen,
    declineOtherPros: close,
    // Relaxes the pro choices first and then selects the hour that was pressed, so the customer
    // needn't press it again. Declining only closes the dialog and leaves the basket unchanged.
    acceptOtherPros: () => {
      dispatch(actions.basket.switchProChoices(ONLY, IF_POSSIBLE));
      if (slotWithoutPros) selectSlot(slotWithoutPros);
      close();
    },
  };
};
