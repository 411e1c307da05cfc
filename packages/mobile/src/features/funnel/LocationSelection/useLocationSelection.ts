import type { PostalAddress } from '@tolvik/common/address';
import { validateAddress } from '@tolvik/common/validators/checks';
import { useState } from 'react';
import { hasCatalogueForCurrentCountry } from '@/data/store/slices/universes';
import { useAppSelector } from '@/data/store/store';
import { useNearbySearch } from './useNearbySearch';

export const useLocationSelection = (onNoPros: () => void) => {
  const basketAddress = useAppSelector(({ basket }) => basket.address);
  const hasCatalogue = useAppSelector(hasCatalogueForCurrentCountry);
  const [address, setAddress] = useState<PostalAddress>(basketAddress);
  const { isSearching, errors, search, cancel } = useNearbySearch({ onNoPros });

  const edit = (edited: PostalAddress) => {
    cancel();
    setAddress(edited);
  };

  const submit = (previousAddress?: PostalAddress) => {
    const chosen = previousAddress && validateAddress(previousAddress) ? previousAddress : address;
    if (!chosen.zip_code) return;
    setAddress(chosen);
    search(chosen);
  };

  const canSubmit = hasCatalogue && !isSearching && validateAddress(address);
  return { address, edit, submit, canSubmit, isSearching, errors };
};
