/** Only a browser's page has this door. */
export const exposeAppOnWindow = () => undefined;
