import type { PostalAddress } from '@tolvik/common/address';
import { useCallback, useState } from 'react';
import { getChanges } from '@/data/session/profileChanges';
import type { User } from '@/data/session/user';
import type { FieldError } from '@/ui/inputs/Form';

const getAddress = (user: User) => {
  const { address, street_number, street_name, city, zip_code, lat, lng } = user;
  return { address, street_number, street_name, city, zip_code, lat, lng };
};

/** Works on a copy of the customer's profile, made when the screen opens. */
export const useProfileForm = (user: User) => {
  const [saved, setSaved] = useState(user);
  const [edited, setEdited] = useState(user);
  const [textErrors, setTextErrors] = useState<FieldError[]>([]);
  const [phoneError, setPhoneError] = useState<string>();
  const [editedAddressError, setAddressError] = useState<string>();

  const edit = useCallback(
    (fields: Partial<User>) => setEdited((previous) => ({ ...previous, ...fields })),
    [],
  );
  const editTexts = useCallback(
    (texts: Partial<User>, { errors }: { errors: FieldError[] }) => {
      edit(texts);
      setTextErrors(errors);
    },
    [edit],
  );
  // If the new address has no street number, an empty one replaces the old number on the server.
  const editAddress = useCallback(
    (address: PostalAddress) => edit({ ...address, street_number: address.street_number ?? '' }),
    [edit],
  );
  const editPhone = useCallback(
    (phone: string, error?: string) => {
      edit({ phone });
      setPhoneError(error);
    },
    [edit],
  );

  // The address can be locked while the customer edits it. The saved address then replaces the edited one.
  const lockedAddress = user.has_pending_orders ? getAddress(user) : undefined;
  const profile = { ...edited, ...lockedAddress };
  const addressError = lockedAddress ? undefined : editedAddressError;
  const changes = getChanges({ ...saved, ...lockedAddress }, profile);
  const isChanged = Object.keys(changes).length > 0;
  return {
    profile,
    /** The fields that the customer has edited since the last save. */
    changes,
    isChanged,
    canSave: isChanged && textErrors.length === 0 && !phoneError && !addressError,
    phoneError,
    addressError,
    edit,
    editTexts,
    editAddress,
    editPhone,
    setAddressError,
    setSaved,
  };
};

export type ProfileForm = ReturnType<typeof useProfileForm>;
