import { ApiError, NoResponseError } from './ApiError';
import { networkErrorText, readErrorBody, unreadableResponse } from './errorTexts';
import { fetchWithTimeout, type TimedRequest } from './fetchWithTimeout';

/** Reads what the caller needs of a successful response. */
export type Read<Content> = (response: Response) => Content | Promise<Content>;

const OK = 200;
const MULTIPLE_CHOICES = 300;

const isSuccessful = ({ status }: Response) => status >= OK && status < MULTIPLE_CHOICES;

export const readJson: Read<unknown> = async (response) => {
  const text = await response.text();
  try {
    // The response to a change can have an empty body.
    return text ? JSON.parse(text) : undefined;
  } catch (error) {
    throw unreadableResponse(error);
  }
};

const readErrorResponse = async (response: Response) => {
  const body = await readJson(response);
  const { message, errors } = readErrorBody(body);
  return new ApiError(message, response.status, errors, body);
};

/** Sends a request to a full URL. Each failure is an error with a message for the customer. */
export const send = async <Content>(url: string, options: TimedRequest, read: Read<Content>) => {
  try {
    return await fetchWithTimeout(url, options, async (response) => {
      if (isSuccessful(response)) return read(response);
      throw await readErrorResponse(response);
    });
  } catch (error) {
    if (error instanceof ApiError || error instanceof NoResponseError) throw error;
    throw new NoResponseError(networkErrorText(), error);
  }
};
