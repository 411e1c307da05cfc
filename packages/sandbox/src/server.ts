import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import { type Answer, type Answers, answer, type Call, Refusal, toAnswer } from './http/answer.ts';
import { corsHeaders } from './http/cors.ts';
import { readStatic } from './http/files.ts';
import { createInterference } from './http/interference.ts';
import { readBody, readQuery } from './http/read.ts';
import { matchRoute, mostSpecific } from './http/routes.ts';
import { writeJson } from './http/text.ts';
import { API, OTHER_SERVERS } from './resources.ts';
import { createState } from './state.ts';

const API_ROOT = '/api/v1';

export type Options = {
  /** 0 takes any free port. */
  port?: number;
  /** Prints a line for each request. */
  log?: boolean;
  /** A browser build of the app, served from the root. */
  staticFolder?: string;
};

export type ReceivedRequest = {
  method: string;
  /** Without the root of the API: "/config". */
  path: string;
  /** As it arrived, with its query. */
  url: string;
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  body: unknown;
};

/** Starts a marketplace of its own, reachable from this machine only. */
export const startSandbox = async ({ port = 0, log = false, staticFolder }: Options = {}) => {
  const state = createState();
  const requests: ReceivedRequest[] = [];
  const interference = createInterference();

  const reply = async (request: IncomingMessage, response: ServerResponse) => {
    const method = request.method ?? 'GET';
    const origin = `http://${request.headers.host ?? '127.0.0.1'}`;
    const url = new URL(request.url ?? '/', origin);
    const isApi = url.pathname.startsWith(`${API_ROOT}/`);
    const path = isApi ? url.pathname.slice(API_ROOT.length) : url.pathname;
    const cors = corsHeaders(request.headers.origin, request.headers['access-control-request-headers']);
    if (method === 'OPTIONS') return void response.writeHead(204, cors).end();

    const headers = Object.fromEntries(
      Object.entries(request.headers).map(([name, value]) => [name, String(value)]),
    );
    const received = { method, path, url: request.url ?? '/', query: readQuery(url.searchParams), headers };
    const language = headers['accept-language']?.startsWith('en') ? 'en' : 'fr';
    const token = headers.authorization;

    const answerCall = async (): Promise<Answer> => {
      const body = await readBody(request);
      requests.push({ ...received, body });
      const replacement = interference.takeReplacement(method, path);
      if (replacement) return replacement;
      const found = findAnswer(isApi ? API : OTHER_SERVERS, method, path);
      if (!found) return answer(404, { error: `Nothing answers ${method} ${path}` });
      const call: Call = {
        ...received,
        params: found.params,
        body,
        language,
        country: headers['tolvik-country'] === 'GB' ? 'GB' : 'FR',
        token,
        account: token ? state.accounts.ofSession(token) : undefined,
        state,
      };
      return toAnswer(await found.handler(call));
    };

    const file = !isApi && method === 'GET' && staticFolder && (await readStatic(staticFolder, path));
    if (file) return void response.writeHead(200, { ...cors, 'content-type': file.type }).end(file.content);

    const { status, body, headers: own } = await answerCall().catch(asFailure);
    const { delay, drop, garble } = interference.disturbanceOf(method, path);
    if (delay) await wait(delay);
    if (log) console.log(`${method} ${path} ${drop ? 'dropped' : status}`);
    if (drop) return void response.destroy();
    const json = writeJson(body, language, origin);
    response.writeHead(status, { ...cors, 'content-type': 'application/json; charset=utf-8', ...own });
    response.end(garble ? json.slice(0, json.length / 2) : json);
  };

  const server = createServer((request, response) => void reply(request, response));
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const { port: openPort } = server.address() as AddressInfo;

  return {
    url: `http://127.0.0.1:${openPort}`,
    port: openPort,
    state,
    requests,
    replaceAnswer: interference.replaceAnswer,
    disturb: interference.disturb,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
  };
};

const findAnswer = (answers: Answers, method: string, path: string) => {
  for (const route of Object.keys(answers).sort(mostSpecific)) {
    const params = matchRoute(route, method, path);
    const handler = answers[route];
    if (params && handler) return { params, handler };
  }
};

const asFailure = (error: unknown): Answer => {
  if (error instanceof Refusal) return error.answer;
  console.error(error);
  return answer(500, { error: 'The sandbox failed on this request' });
};
