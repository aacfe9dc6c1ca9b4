import type { AddressInfo } from 'node:net';
import { createServer } from 'node:http';
import { setTimeout as after } from 'node:timers/promises';

import express, { type NextFunction, type Request, type Response } from 'express';
import multer from 'multer';

import { account } from './account/account';
import { photos } from './account/photos';
import { socialPages } from './account/socialAccounts';
import { addresses } from './addresses';
import { servers, type Book, type ServerName } from './books';
import { carts } from './cart/carts';
import { deliveries } from './cart/deliveries';
import type { Assortment } from './catalogue/assortment';
import { assortments } from './catalogue/assortments';
import { catalogue } from './catalogue/catalogue';
import { ratings } from './catalogue/ratings';
import { shopPages } from './catalogue/shopPages';
import { checkout } from './checkout/checkout';
import { payment } from './checkout/payment';
import { savedCards } from './checkout/savedCards';
import type { CountryName } from './countries';
import { home } from './home';
import { location } from './location';
import { mapServices } from './maps/services';
import { tiles } from './maps/tiles';
import { market } from './market/market';
import { orders } from './orders/ownOrders';
import { receipts } from './orders/receipt';
import { answerRefusal } from './refusal';
import { start } from './start';
import { liveChat } from './support/liveChat';
import { storeRegistration } from './support/storeRegistration';
import { support } from './support/support';
import { terms } from './support/terms';
import { thirtyMinutes } from './thirtyMinutes';
import { videos } from './videos';
import { wheelOfLuck } from './wheelOfLuck';
import { createWorld, type World } from './world';

/** What a test wants to happen to a request in place of, or before, its usual answer. */
export interface Behaviour {
  /** Answers this many milliseconds later, or after something else, so that later requests overtake it. */
  wait?: number | Promise<unknown>;
  /** Breaks the connection off without an answer. */
  cutOff?: boolean;
  /** Refuses in the body of an answer with HTTP status 200. */
  refuse?: string;
  /** The HTTP status of the answer. */
  status?: number;
  /** The whole body, nonsense too. */
  body?: unknown;
}

/** A request as the server got it. */
export interface Received {
  /** The one that was asked; none for the services of the map. */
  server?: ServerName;
  method: string;
  path: string;
  headers: Request['headers'];
  /** The content type without its parameters. */
  encoding?: string;
  fields: Record<string, unknown>;
  files: { field: string; name: string; type: string; size: number }[];
}

declare module 'express-serve-static-core' {
  interface Request {
    world: World;
    server: ServerName;
    /** What only this server knows of its customers. */
    book: Book;
    /** What this server sells. */
    assortment: Assortment;
    country: CountryName;
    /** Tells whoever runs the server what a phone would show. */
    tell: (message: string) => void;
  }
}

export interface StandInOptions {
  /** 0 takes any free port. */
  port?: number;
  /** A folder with the built app, shown at the same address. */
  site?: string;
  /** Gets the messages that the server would send to phones. */
  tell?: (message: string) => void;
}

/** The same paths and records as the real servers, with sample data that lives as long as the process. */
export function createStandIn({ site, tell = () => {} }: Omit<StandInOptions, 'port'> = {}) {
  const world = createWorld();
  const requests: Received[] = [];
  const behaviours = new Map<string, { once: Behaviour[]; always?: Behaviour }>();

  const behaviourFor = (path: string) => {
    const planned = behaviours.get(path);
    return planned?.once.shift() ?? planned?.always;
  };

  async function behave(request: Request, response: Response, next: NextFunction) {
    const path = request.url.slice(1);
    // A request without fields comes without a body.
    request.body ??= {};
    requests.push({
      server: request.server,
      method: request.method,
      path,
      headers: request.headers,
      encoding: request.headers['content-type']?.split(';')[0],
      fields: { ...request.body },
      files: ((request.files ?? []) as Express.Multer.File[]).map((file) => ({
        field: file.fieldname,
        name: file.originalname,
        type: file.mimetype,
        size: file.size,
      })),
    });
    const { wait, cutOff, refuse, status, body } = behaviourFor(path.split('?')[0]!) ?? {};
    await (typeof wait === 'number' ? after(wait) : wait);
    if (cutOff) {
      // Once an answer has begun, a browser doesn't ask again by itself.
      response.setHeader('Content-Length', 2);
      return void response.write('{', () => response.destroy());
    }
    if (refuse) return void response.json({ status: 422, data: null, msg: refuse });
    if (status || body !== undefined) {
      return void response
        .status(status ?? 200)
        .send(body ?? { status, data: null, msg: `HTTP status ${status}` });
    }
    next();
  }

  const api = express.Router();
  api.use(express.json(), express.urlencoded({ extended: true }), multer().any());
  api.use(behave, start, account, location, addresses);
  api.use(home, thirtyMinutes, catalogue, shopPages, ratings);
  api.use(carts, deliveries, checkout, savedCards, orders, market, wheelOfLuck);
  api.use(support, terms, storeRegistration);
  api.use(answerRefusal);
  api.use((request, response) => {
    response.status(404).json({ status: 404, data: null, msg: `No such path: ${request.path}` });
  });

  const pages = express.Router();
  pages.use(express.urlencoded({ extended: true }), behave, payment, receipts, photos);

  const app = express();
  app.use(allowOtherSites);
  for (const server of servers) {
    const enter = (request: Request, _response: Response, next: NextFunction) => {
      request.world = world;
      request.server = server;
      request.book = world.books[server];
      request.assortment = assortments[server];
      request.country = server.split('/')[1] as CountryName;
      request.tell = tell;
      next();
    };
    app.use(`/${server}/api`, enter, api);
    app.use(`/${server}`, enter, pages);
  }
  app.use('/maps/api', behave, mapServices);
  app.use('/maps/tiles', tiles);
  app.use('/social', socialPages);
  app.use('/pages', behave, liveChat);
  app.use(['/videos', '/m-videos'], videos);
  app.use('/pictures', express.static('server/pictures'), express.static('src/assets/PNG'));
  if (site) {
    app.use(express.static(site));
    // Where shared links lead.
    app.get('/app/product/*path', (_request, response) => {
      response.sendFile('index.html', { root: site });
    });
  }

  return {
    app,
    world,
    requests,
    /** Plans for the next requests to a path, one each. */
    next: (path: string, ...planned: Behaviour[]) => {
      const { once = [], always } = behaviours.get(path) ?? {};
      behaviours.set(path, { once: [...once, ...planned], always });
    },
    /** Plans for every request to a path; nothing gives it back its usual answer. */
    always: (path: string, planned?: Behaviour) => {
      behaviours.set(path, { once: [], always: planned });
    },
  };
}

export type StandIn = Awaited<ReturnType<typeof startStandIn>>;

export async function startStandIn({ port = 0, ...options }: StandInOptions = {}) {
  const standIn = createStandIn(options);
  const server = createServer(standIn.app);
  await new Promise<void>((started, failed) => {
    server.once('error', failed).listen(port, started);
  });
  return {
    ...standIn,
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise((closed) => {
        server.close(closed);
        server.closeAllConnections();
      }),
  };
}

/** The browser build may be served from another address than its servers. */
function allowOtherSites(request: Request, response: Response, next: NextFunction) {
  response.set({
    'Access-Control-Allow-Origin': '*',
    'Access-Control-Allow-Headers': request.get('Access-Control-Request-Headers') ?? '*',
  });
  if (request.method === 'OPTIONS') response.sendStatus(204);
  else next();
}
