/*
 * Keeps an editable copy of the weekly schedule and availabilities, validates the schedule on each
 * form change, and writes both back to the basket in `goOn`. Saving comes before the check of the
 * hours, so the input is kept even when the customer is stopped by the notice.
 */
import { basketSchedules, formSchedules } from '@tolvik/common/childcare/scheduleForm';
import { hasEnoughHours } from '@tolvik/common/childcare/schedules';
import { validateSchedules } from '@tolvik/common/childcare/validateSchedules';
import { useMemo, useState } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { useModalObject } from '@/ui/modals/useModalObject';

/** The weekly schedule while it is edited. Saved in the basket when the customer continues. */
export const useWeeklySchedules = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const savedSchedules = useAppSelector(({ basket }) => basket.schedules);
  const savedAvailabilities = useAppSelector(({ basket }) => basket.availabilities);
  const isSignedIn = useAppSelector(({ users }) => users.isSignedIn);
  // Read from the basket once, on mount; later basket changes don't reach the form.
  const [form, setForm] = useState(() => formSchedules(savedSchedules));
  const [availabilities, setAvailabilities] = useState(savedAvailabilities ?? '');
  const notEnoughHours = useModalObject();
  const errors = useMemo(() => validateSchedules(form), [form]);

  const goOn = () => {
    const schedules = basketSchedules(form);
    dispatch(actions.basket.setBasketAttributeValue('schedules', schedules));
    dispatch(actions.basket.setBasketAttributeValue('availabilities', availabilities));
    // Signed-out customers pass through the signup choice first, which receives the screen to
    // continue with.
    if (!hasEnoughHours(schedules)) notEnoughHours.open();
    else if (isSignedIn) navigation.navigate('ChildcareAllowance');
    else navigation.navigate('SignupChoice', { nextScreen: 'ChildcareAllowance' });
  };
  // A day without errors must have no key in `errors`, as even an empty list would block the
  // customer.
  return {
    form,
    setForm,
    errors,
    availabilities,
    setAvailabilities,
    notEnoughHours,
    canContinue: Object.keys(errors).length === 0,
    goOn,
  };
};
