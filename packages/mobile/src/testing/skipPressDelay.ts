/** Buttons ignore a second press within half a second. This sets the clock forward, so that the next press counts. */
export const skipPressDelay = () => jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
