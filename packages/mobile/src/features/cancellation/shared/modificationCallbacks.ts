/** Which sessions of a regular cleaning to modify. Other bookings need no choice. */
export type SessionChoice = {
  recurrenceOrderPublicId?: string;
  /** False means only one session, undefined means not chosen yet. */
  shouldUpdateAllOccurrences?: boolean;
};

/** The callbacks with which any section of the booking screen can start a modification. */
export type ModificationCallbacks = {
  modifyCleaningBooking: (choice?: SessionChoice) => void;
  legacyModifyAppointment: () => void;
};
