import type { BasketCustomer } from '@tolvik/common/bookings/basketState';
import { getCurrentCountry } from '@tolvik/common/country';
import type { User } from '@tolvik/common/user';
import { useState } from 'react';
import { setBasketAttributeValue } from '@/data/store/slices/basket/actions';
import { useAppDispatch, useAppSelector } from '@/data/store/store';
import { useMainStackNavigation } from '@/navigation/hooks';
import { SCREENS } from '@/navigation/screens';
import { type LovedOne, toBasketCustomer } from './lovedOne';

const readCustomer = ({
  salutation,
  first_name = '',
  last_name = '',
  phone,
}: Partial<User>): BasketCustomer => ({
  salutation,
  first_name,
  last_name,
  phone: phone ?? undefined,
});

/** Whom the pro comes for: the customer, or somebody whom the customer names. */
export const useCustomerSelection = () => {
  const dispatch = useAppDispatch();
  const navigation = useMainStackNavigation();
  const user = useAppSelector(({ users }) => users.current);
  const [isForSelf, setIsForSelf] = useState(useAppSelector(({ basket }) => basket.isBookingForSelf));
  const [lovedOne, setLovedOne] = useState<LovedOne>(() => ({
    first_name: '',
    last_name: '',
    phoneCountry: getCurrentCountry(),
  }));
  const customer = isForSelf ? readCustomer(user) : toBasketCustomer(lovedOne);

  const goOn = () => {
    if (!customer) return;
    dispatch(setBasketAttributeValue('isBookingForSelf', isForSelf));
    dispatch(setBasketAttributeValue('customer', customer));
    navigation.navigate(SCREENS.RECAP);
  };
  return { user, isForSelf, setIsForSelf, lovedOne, setLovedOne, canContinue: Boolean(customer), goOn };
};
