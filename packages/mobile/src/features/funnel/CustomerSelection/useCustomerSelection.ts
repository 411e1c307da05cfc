/*
 * Holds the choice between booking for oneself and for another person, and derives the customer
 * from it at each render. The choice and the form live in local state until continueToRecap writes
 * them to the basket, so leaving the step earlier changes nothing there.
 */
import { getCustomerFromUser } from '@tolvik/common/basket/getCustomerFromUser';
import { useState } from 'react';
import { actions } from '@/data/store/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { type LovedOne, toBasketCustomer, toLovedOne } from './lovedOne';

/** Whether customers book for themselves or for another person, and the contact details of that person. */
export const useCustomerSelection = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const user = useAppSelector(({ users }) => users.current);
  const { isBookingForSelf, customer: chosen } = useAppSelector(({ basket }) => basket);
  const [isForSelf, setIsForSelf] = useState(isBookingForSelf);
  // When customers book for themselves, the basket holds their own details, so the form for
  // another person starts empty.
  const [lovedOne, setLovedOne] = useState<LovedOne>(() => toLovedOne(isBookingForSelf ? {} : chosen));
  const customer = isForSelf ? getCustomerFromUser(user) : toBasketCustomer(lovedOne);

  const continueToRecap = () => {
    // Undefined as long as the details are incomplete, which canContinue reports as false.
    if (!customer) return;
    dispatch(actions.basket.setBasketAttributeValue('isBookingForSelf', isForSelf));
    dispatch(actions.basket.setBasketAttributeValue('customer', customer));
    navigation.navigate('Recap');
  };
  return {
    user,
    isForSelf,
    setIsForSelf,
    lovedOne,
    setLovedOne,
    canContinue: Boolean(customer),
    continueToRecap,
  };
};
