import { formatStandardDate } from '@tolvik/common/dates/formatDate';
import { localDateTime } from '@tolvik/common/dates/localDateTime';
import { translate } from '@tolvik/common/texts/translate';
import { memo } from 'react';
import { DateTimePickerInput } from '@/ui/inputs/date/DateTimePickerInput';

const t = translate('inputs.birthday');

type BirthdayInputProps = { birthday?: string | null; onChange: (birthday: string) => void };

/** The birthday is "YYYY-MM-DD", the format of the server. */
export const BirthdayInput = memo(function BirthdayInput({ birthday, onChange }: BirthdayInputProps) {
  return (
    <DateTimePickerInput
      mode="date"
      maximumDate={localDateTime()}
      placeholder={t('.placeholder_optional')}
      value={birthday ? localDateTime(birthday) : undefined}
      onChange={(day) => onChange(formatStandardDate(day))}
    />
  );
});
