/*
 * Lets the customer enter the details of the person they book for. The parent owns the data: each
 * input reports its change through a setter that merges it into the parent's state, and the new
 * state comes back as props. The same data decides which fields are listed as skipped below the
 * inputs.
 */
import { translate } from '@tolvik/common/texts/translate';
import { type Dispatch, type SetStateAction, useMemo } from 'react';
import { Alert } from '@/ui/alerts/Alert';
import { GenderSelector } from '@/ui/choices/GenderSelector';
import { Form } from '@/ui/inputs/Form';
import { FirstName, LastName } from '@/ui/inputs/namedInputs';
import { InputPhone } from '@/ui/inputs/phone/InputPhone';
import { describeSkippedLovedOneFields, type LovedOne } from './lovedOne';

const t = translate('inputs.phone');

type Names = Pick<LovedOne, 'first_name' | 'last_name'>;

type LovedOneFormProps = { lovedOne: LovedOne; setLovedOne: Dispatch<SetStateAction<LovedOne>> };

/** Controlled by the parent, so that the input is kept when the customer switches to the other option and back. */
export function LovedOneForm({ lovedOne, setLovedOne }: LovedOneFormProps) {
  const { salutation, first_name, last_name, phone, phoneCountry } = lovedOne;
  // The setters keep their identity while setLovedOne stays the same, so the inputs don't get new
  // callbacks at every render.
  const set = useMemo(() => {
    // Merges into the latest state instead of the rendered one, so two changes before the next
    // render both survive.
    const change = (changes: Partial<LovedOne>) => setLovedOne((current) => ({ ...current, ...changes }));
    return {
      names: (names: Names) => change(names),
      salutation: (chosen: LovedOne['salutation']) => change({ salutation: chosen }),
      phone: (typed: LovedOne['phone']) => change({ phone: typed }),
      phoneCountry: (chosen: LovedOne['phoneCountry']) => change({ phoneCountry: chosen }),
    };
  }, [setLovedOne]);

  // Recomputed at every render, so the alert disappears once no skipped field is left to describe.
  const skippedFields = describeSkippedLovedOneFields(lovedOne);

  return (
    <Form<Names> initial={{ first_name, last_name }} onChange={set.names}>
      <GenderSelector selected={salutation} onSelect={set.salutation} />
      <FirstName />
      <LastName />
      <InputPhone
        value={phone?.value}
        countryCode={phoneCountry}
        error={phone && !phone.isValid && t('.errors.invalid')}
        onChange={set.phone}
        onCountryCodeChange={set.phoneCountry}
      />
      {skippedFields ? <Alert type="info" content={skippedFields} /> : null}
    </Form>
  );
}
