import type { PostalAddress } from '@tolvik/common/address';
import { useCallback, useState } from 'react';
import type { User } from '@/data/session/user';
import type { FieldError } from '@/ui/inputs/Form';
import { getTypedEdits, hasChanges, type ProfileEdits, toAddressEdits } from './profileEdits';

/** The saved profile, with the customer's edits on top. */
export const useProfileForm = (user: User) => {
  const [start] = useState(user);
  const [edits, setEdits] = useState<ProfileEdits>({});
  const [typingErrors, setTypingErrors] = useState<FieldError[]>([]);
  const [phoneError, setPhoneError] = useState<string>();
  const [addressError, setAddressError] = useState<string>();

  const edit = useCallback((fields: ProfileEdits) => setEdits((others) => ({ ...others, ...fields })), []);
  const type = useCallback(
    (inputs: ProfileEdits, { errors }: { errors: FieldError[] }) => {
      setEdits((others) => ({ ...others, ...getTypedEdits(inputs, start, others) }));
      setTypingErrors(errors);
    },
    [start],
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
    canSave: isChanged && typingErrors.length === 0 && !phoneError && !addressError,
    phoneError,
    addressError,
    edit,
    type,
    editAddress,
    editPhone,
    setAddressError,
    edits,
    setEdits,
  };
};

export type ProfileForm = ReturnType<typeof useProfileForm>;
