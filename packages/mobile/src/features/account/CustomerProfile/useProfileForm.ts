import type { PostalAddress } from '@tolvik/common/address';
import { useCallback, useState } from 'react';
import { getChanges } from '@/data/session/profileChanges';
import type { User } from '@/data/session/user';
import type { FieldError } from '@/ui/inputs/Form';
import { getAllowedEdits, getTypedEdits, type ProfileEdits, toAddressEdits } from './profileEdits';

/** The saved profile, with the customer's edits on top. */
export const useProfileForm = (user: User) => {
  const [allEdits, setEdits] = useState<ProfileEdits>({});
  const [textErrors, setTextErrors] = useState<FieldError[]>([]);
  const [phoneError, setPhoneError] = useState<string>();
  const [newAddressError, setAddressError] = useState<string>();

  const edit = useCallback(
    (fields: ProfileEdits) => setEdits((previous) => ({ ...previous, ...fields })),
    [],
  );
  const editTexts = useCallback(
    (inputs: ProfileEdits, { errors }: { errors: FieldError[] }) => {
      setEdits((previous) => ({ ...previous, ...getTypedEdits(inputs, user, previous) }));
      setTextErrors(errors);
    },
    [user],
  );
  const editAddress = useCallback((address: PostalAddress) => edit(toAddressEdits(address)), [edit]);
  const editPhone = useCallback(
    (phone: string, error?: string) => {
      edit({ phone });
      setPhoneError(error);
    },
    [edit],
  );

  // A booking can also begin while the profile is open, for example on another phone.
  const edits = getAllowedEdits(user, allEdits);
  const addressError = user.has_pending_orders ? undefined : newAddressError;
  const changes = getChanges(user, edits);
  const isChanged = Object.keys(changes).length > 0;
  return {
    profile: { ...user, ...edits },
    /** The edits that are not saved yet. */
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
    edits,
    setEdits,
  };
};

export type ProfileForm = ReturnType<typeof useProfileForm>;
