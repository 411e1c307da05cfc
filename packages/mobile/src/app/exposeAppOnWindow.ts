/** Only browser builds have a `window`. */
export const exposeAppOnWindow = () => undefined;
