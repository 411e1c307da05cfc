/** Short, and unique enough for what one device shows at a time. Never a secret. */
export const guid = () => Date.now().toString(36) + Math.random().toString(36).slice(2);
