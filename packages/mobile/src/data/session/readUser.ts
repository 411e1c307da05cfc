import { unreadableResponse } from '@/data/http/errorTexts';
import type { User } from './user';

const isUser = (answer: unknown): answer is User =>
  typeof answer === 'object' && answer !== null && 'email' in answer && Boolean(answer.email);

/** No session opens for an answer that tells of nobody. */
export const readUser = (answer: unknown) => {
  if (isUser(answer)) return answer;
  throw unreadableResponse(answer);
};
