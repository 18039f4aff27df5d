import type { Routes } from '../http.ts';
import { destinationRoutes } from './destinations.ts';
import { fileRoutes } from './files.ts';
import { homeRoutes } from './home.ts';
import { memberListRoutes } from './memberLists.ts';
import { membersRoutes } from './members.ts';
import { picturesRoutes } from './pictures.ts';
import { reviewRoutes } from './reviews.ts';
import { searchRoutes } from './search.ts';
import { shellRoutes } from './shell.ts';
import { siteRoutes } from './site.ts';
import { stayRoutes } from './stays.ts';

export const services: Routes[] = [
  shellRoutes,
  picturesRoutes,
  fileRoutes,
  homeRoutes,
  destinationRoutes,
  searchRoutes,
  stayRoutes,
  membersRoutes,
  memberListRoutes,
  reviewRoutes,
  siteRoutes,
];
