import type { PostalAddress } from '@tolvik/common/address';
import { useCallback, useState } from 'react';
import { hasChanges } from '@/data/session/profileChanges';
import type { User } from '@/data/session/user';
import type { FieldError } from '@/ui/inputs/Form';
import { getTypedEdits, type ProfileEdits, toAddressEdits } from './profileEdits';

/** The saved profile, with the customer's edits on top. */
export const useProfileForm = (user: User) => {
  const [initialUser] = useState(user);
  const [edits, setEdits] = useState<ProfileEdits>({});
  const [textErrors, setTextErrors] = useState<FieldError[]>([]);
  const [phoneError, setPhoneError] = useState<string>();
  const [addressError, setAddressError] = useState<string>();

  const edit = useCallback(
    (fields: ProfileEdits) => setEdits((previous) => ({ ...previous, ...fields })),
    [],
  );
  const editTexts = useCallback(
    (inputs: ProfileEdits, { errors }: { errors: FieldError[] }) => {
      setEdits((previous) => ({ ...previous, ...getTypedEdits(inputs, initialUser, previous) }));
      setTextErrors(errors);
    },
    [initialUser],
  );
  const editAddress = useCallback((address: PostalAddress) => edit(toAddressEdits(address)), [edit]);
  const editPhone = useCallback(
    (phone: string, error?: string) => {
      edit({ phone });
      setPhoneError(error);
    },
    [edit],
  );

  const isChanged = hasChanges(user, edits);
  return {
    profile: { ...user, ...edits },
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
