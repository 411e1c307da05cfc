const TICKED_ROLES = ['checkbox', 'radio', 'switch'];

/** The space bar ticks, as people know it from any page. Only buttons get that by themselves. */
export const pressWithSpace = ({ nativeEvent }: { nativeEvent: object }) => {
  if (!(nativeEvent instanceof KeyboardEvent) || nativeEvent.key !== ' ') return;
  const { target, defaultPrevented, repeat } = nativeEvent;
  if (defaultPrevented || !(target instanceof HTMLElement)) return;
  if (!TICKED_ROLES.includes(target.getAttribute('role') ?? '')) return;
  // Else the page scrolls, and whatever lies around is pressed too.
  nativeEvent.preventDefault();
  if (!repeat) target.click();
};
