import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { pipeline, Readable } from 'node:stream';
import { corsHeaders } from './http/cors.ts';
import { readSite } from './http/files.ts';
import { type Head, type ReceivedRequest, readBody, readHead } from './http/readRequest.ts';
import { HttpError, type HttpResponse, respond, toResponse } from './http/response.ts';
import { createResponseOverrides } from './http/responseOverrides.ts';
import { findHandler } from './http/routes.ts';
import { writeJson } from './http/text.ts';
import { API, OTHER_SERVERS } from './resources.ts';
import { createState } from './state.ts';

export type Options = {
  /** 0 chooses a free port. */
  port?: number;
  /** The address of this machine for other devices in the network. Without it, they can't connect. */
  host?: string;
  /** Logs each request. */
  log?: boolean;
  /** The browser build of the app, served under /. */
  staticFolder?: string;
};

const LOCAL_ADDRESS = '127.0.0.1';
const ALL_ADDRESSES = '0.0.0.0';

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

/** Starts a marketplace with its own state. */
export const startSandbox = async ({ port = 0, host, log = false, staticFolder }: Options = {}) => {
  const state = createState();
  const requests: ReceivedRequest[] = [];
  const overrides = createResponseOverrides(Object.keys({ ...API, ...OTHER_SERVERS }));

  const callHandler = async (
    { origin, isApi, ...head }: Head,
    request: IncomingMessage,
  ): Promise<HttpResponse> => {
    const { method, path, headers } = head;
    const received: ReceivedRequest = { ...head, body: undefined };
    requests.push(received);
    const mock = overrides.takeMock(method, path);
    received.body = await readBody(request);
    if (mock) return mock;

    const found = findHandler(isApi ? API : OTHER_SERVERS, method, path);
    if (!found) return respond(404, { error: `No handler for ${method} ${path}` });
    const token = headers.authorization;
    return toResponse(
      await found.handler({
        ...received,
        params: found.params,
        language: languageOf(headers),
        country: headers['tolvik-country'] === 'GB' ? 'GB' : 'FR',
        token,
        account: token ? state.accounts.findBySession(token) : undefined,
        state,
      }),
    );
  };

  const sendResponse = async (request: IncomingMessage, response: ServerResponse) => {
    const head = readHead(request);
    const { method, path, headers, origin } = head;
    const cors = corsHeaders(headers.origin, headers['access-control-request-headers']);
    if (method === 'OPTIONS') return void response.writeHead(204, cors).end();

    const { until, drop, garble, stall } = overrides.takeFault(method, path);
    const isPage = staticFolder && !findHandler(OTHER_SERVERS, method, path);
    const site = isPage ? await readSite(staticFolder, head) : undefined;
    const {
      status,
      body,
      headers: ownHeaders,
    } = site ?? (await callHandler(head, request).catch(toErrorResponse));

    await until;
    if (log && !site) console.log(`${method} ${path} ${drop ? 'dropped' : status}`, ...newIdIn(method, body));
    if (drop) return void response.destroy();
    response.writeHead(status, { 'content-type': 'application/json; charset=utf-8', ...cors, ...ownHeaders });
    if (body instanceof Readable) {
      response.flushHeaders();
      return void pipeline(body, response, () => {});
    }
    const content = Buffer.isBuffer(body) ? body : Buffer.from(writeJson(body, languageOf(headers), origin));
    const half = content.subarray(0, content.length / 2);
    if (stall) return void response.write(half);
    response.end(garble ? half : content);
  };

  const server = createServer((request, response) => {
    sendResponse(request, response).catch((error) => {
      console.error(error);
      response.destroy();
    });
  });
  // One request for each connection: if a reused connection breaks, browsers repeat the request by
  // themselves, which would hide how the app handles a lost response.
  server.maxRequestsPerSocket = 1;
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host ? ALL_ADDRESSES : LOCAL_ADDRESS, resolve);
  });
  const { port: openPort } = server.address() as AddressInfo;

  return {
    url: `http://${host ?? LOCAL_ADDRESS}:${openPort}`,
    port: openPort,
    state,
    /** All received requests, oldest first. */
    requests,
    mockResponse: overrides.mockResponse,
    injectFault: overrides.injectFault,
    holdResponse: overrides.holdResponse,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};

/** The id of a new booking: its events need it. */
const newIdIn = (method: string, body: unknown) =>
  method === 'POST' && body && typeof body === 'object' && 'public_id' in body ? [body.public_id] : [];

const languageOf = (headers: Head['headers']) => (headers['accept-language']?.startsWith('en') ? 'en' : 'fr');

const toErrorResponse = (error: unknown): HttpResponse => {
  if (error instanceof HttpError) return error.response;
  console.error(error);
  return respond(500, { error: 'The sandbox failed on this request' });
};
