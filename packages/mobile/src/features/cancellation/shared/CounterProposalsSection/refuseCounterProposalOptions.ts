/*
 * Works out which ways to go on a customer gets when refusing a proposal, with their texts and the
 * data to send. The pro choices of the booking put it in a group, the group selects three values,
 * and each value becomes a title, a content and a RefusedProposal. The value is also part of the
 * text keys, so renaming one affects the translations and the request to the server.
 */
import { formatProSearchEnd } from '@tolvik/common/bookings/proSearchEnd';
import type { Booking, CounterProposal } from '@tolvik/common/bookings/types';
import { isChildcareReference } from '@tolvik/common/catalogue/universes';
import { getDefaultGenderByUniverse } from '@tolvik/common/pros/defaultGender';
import { getFormattedProJobDescription } from '@tolvik/common/pros/jobDescription';
import { PREVIOUS_PRO_CHOICES } from '@tolvik/common/pros/references';
import { translateUnchecked } from '@tolvik/common/texts/translate';
import type { RefusedProposal } from '@/data/endpoints/counterProposals';

export type RefusalValue =
  'add_disponibility' | 'accept_other_pros' | 'no_more_propositions' | 'cancel' | 'wait';

/** A way to continue without the proposed time. */
export type CounterProposalRefusal = {
  value: RefusalValue;
  title: string;
  content: string;
  proposal: RefusedProposal;
};

type Group = 'no_exclusive_pro' | 'one_exclusive_pro' | 'multiple_exclusive_pros';

/**
 * The order here is the order on screen. Only the third option differs: stop other offers, cancel,
 * or wait for the remaining selected pros.
 */
const CHOICES: Record<Group, RefusalValue[]> = {
  no_exclusive_pro: ['add_disponibility', 'accept_other_pros', 'no_more_propositions'],
  one_exclusive_pro: ['add_disponibility', 'accept_other_pros', 'cancel'],
  multiple_exclusive_pros: ['add_disponibility', 'accept_other_pros', 'wait'],
};

/** The texts that depend on the gender of the pros. */
const TEXTS_BY_GENDER = [
  'one_exclusive_pro.accept_other_pros',
  'multiple_exclusive_pros.add_disponibility',
  'multiple_exclusive_pros.accept_other_pros',
];

/**
 * Only entries with the exclusive choice count; missing choices count as none. With "only" and
 * "except", one entry remains, so the group is "one_exclusive_pro". With "only" twice, it is
 * "multiple_exclusive_pros".
 */
const getGroup = ({ pro_choices }: Booking): Group => {
  const exclusivePros = pro_choices?.filter(({ choice }) => choice === PREVIOUS_PRO_CHOICES.ONLY) ?? [];
  if (exclusivePros.length === 0) return 'no_exclusive_pro';
  return exclusivePros.length === 1 ? 'one_exclusive_pro' : 'multiple_exclusive_pros';
};

/** For "no_more_propositions", the server expects no option, and `counter_proposal_auto` switched off. */
const toProposal = (value: RefusalValue): RefusedProposal => ({
  option: value === 'no_more_propositions' ? null : value,
  comment: null,
  counter_proposal_auto: value !== 'no_more_propositions',
});

/** Text parameters about the pros who can still accept the request, and their deadline. */
export const getProTextParams = (booking: Booking) => {
  const { universe } = booking;
  const proGender = getDefaultGenderByUniverse(universe);
  return {
    gender: proGender,
    proJob: getFormattedProJobDescription({ universe, proGender }),
    proJobs: getFormattedProJobDescription({ universe, proGender, isPluralized: true }),
    noProTime: formatProSearchEnd(booking),
  };
};

export const getRefuseCounterProposalOptions = (
  booking: Booking,
  { pro }: CounterProposal,
): CounterProposalRefusal[] => {
  const group = getGroup(booking);
  const { gender, proJob, proJobs, noProTime } = getProTextParams(booking);
  // Filtering comes before mapping, so no text is looked up for an option that is left out.
  return (
    CHOICES[group]
      // The app has no screens to modify a childcare booking.
      .filter((value) => value !== 'add_disponibility' || !isChildcareReference(booking.universe))
      .map((value) => {
        const scope = `screens.booking_infos.counter_proposals.modals.refuse.${group}` as const;
        // For "one_exclusive_pro" with "accept_other_pros", the key ends in "content." and the
        // gender. For "no_exclusive_pro" with the same value, it is plain "content". A text that
        // gains or loses gender variants needs the same change in TEXTS_BY_GENDER.
        const content = TEXTS_BY_GENDER.includes(`${group}.${value}`) ? `content.${gender}` : 'content';
        // The parameter proJob is plural for "add_disponibility", which addresses several pros
        // ("the hairdressers you have selected"), and singular for the other values ("your
        // hairdresser").
        return {
          value,
          title: translateUnchecked(scope, `${value}.title`),
          content: translateUnchecked(scope, `${value}.${content}`, {
            proName: pro.first_name,
            proJob: value === 'add_disponibility' ? proJobs : proJob,
            noProTime,
          }),
          proposal: toProposal(value),
        };
      })
  );
};
