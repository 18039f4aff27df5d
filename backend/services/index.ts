import type { Routes } from '../http.ts';
import { activityRoutes } from './activities.ts';
import { cruiseRoutes } from './cruises.ts';
import { destinationRoutes } from './destinations.ts';
import { fileRoutes } from './files.ts';
import { formRoutes } from './forms.ts';
import { gatewayRoutes } from './gateway.ts';
import { homeRoutes } from './home.ts';
import { memberListRoutes } from './memberLists.ts';
import { memberOrderRoutes } from './memberOrders.ts';
import { membersRoutes } from './members.ts';
import { orderRoutes } from './orders.ts';
import { packageRoutes } from './packages.ts';
import { paymentRoutes } from './payments.ts';
import { picturesRoutes } from './pictures.ts';
import { previewRoutes } from './previews.ts';
import { railRoutes } from './rail.ts';
import { reviewRoutes } from './reviews.ts';
import { searchRoutes } from './search.ts';
import { shellRoutes } from './shell.ts';
import { siteRoutes } from './site.ts';
import { stayRoutes } from './stays.ts';
import { tourRoutes } from './tours.ts';

export const services: Routes[] = [
  shellRoutes,
  picturesRoutes,
  fileRoutes,
  homeRoutes,
  destinationRoutes,
  searchRoutes,
  stayRoutes,
  packageRoutes,
  activityRoutes,
  tourRoutes,
  cruiseRoutes,
  membersRoutes,
  memberListRoutes,
  reviewRoutes,
  previewRoutes,
  orderRoutes,
  railRoutes,
  paymentRoutes,
  memberOrderRoutes,
  gatewayRoutes,
  formRoutes,
  siteRoutes,
];
