import type { Routes } from '../http.ts';
import { membersRoutes } from './members.ts';
import { picturesRoutes } from './pictures.ts';
import { shellRoutes } from './shell.ts';

export const services: Routes[] = [shellRoutes, picturesRoutes, membersRoutes];
