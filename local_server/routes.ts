import { chatRoutes } from './chat/ChatServer';
import { fileRoutes } from './fileRoutes';
import type { Route } from './Route';

/** Every protocol's routes. The first that fits answers; the files take whatever is left. */
export const routes: readonly Route[] = [...chatRoutes, ...fileRoutes];
