/** One session of a regular cleaning, or all of them. Any other booking leaves no choice. */
export type SessionChoice = {
  recurrenceOrderPublicId?: string;
  /** Undefined as long as nothing is chosen: false means only one session. */
  shouldUpdateAllOccurrences?: boolean;
};

/** How each part of the booking screen begins a change of the booking. */
export type ModificationCallbacks = {
  modifyCleaningBooking: (choice?: SessionChoice) => void;
  legacyModifyAppointment: () => void;
};
