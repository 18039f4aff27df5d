import type { Routes } from '../http.ts';
import { destinationRoutes } from './destinations.ts';
import { homeRoutes } from './home.ts';
import { membersRoutes } from './members.ts';
import { picturesRoutes } from './pictures.ts';
import { searchRoutes } from './search.ts';
import { shellRoutes } from './shell.ts';

export const services: Routes[] = [
  shellRoutes,
  picturesRoutes,
  homeRoutes,
  destinationRoutes,
  searchRoutes,
  membersRoutes,
];
