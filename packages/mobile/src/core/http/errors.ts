import type { ErrorTexts } from '@tolvik/common/ErrorTexts';
import { ApiError } from './ApiError';

const hasMessage = (value: unknown): value is { message: unknown } =>
  typeof value === 'object' && value !== null && 'message' in value;

export const toError = (value: unknown) => {
  if (value instanceof Error) return value;
  return new Error(hasMessage(value) ? String(value.message) : JSON.stringify(value));
};

/** The error messages to show, from any kind of error value. */
export const getMessages = (value: unknown): ErrorTexts => {
  if (value === undefined || value === null) return [];
  if (Array.isArray(value)) return value;
  if (typeof value === 'string') return [value];
  if (value instanceof ApiError) return value.errors;
  return hasMessage(value) ? [String(value.message)] : [];
};
