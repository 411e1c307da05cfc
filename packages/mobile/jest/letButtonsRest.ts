/** A button takes no second press within half a second. After this one, they all take the next. */
export const letButtonsRest = () => jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
