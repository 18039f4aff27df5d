import { favorite, member, tsMember } from './members';
import { order, thsr } from './orders';
import { activity, app, country, cruise, group, home, packageMode, s3, special, tracking } from './products';
import { bnb, list, tsBnb } from './stays';

/** Every call to the back end, by resource. */
export const api = {
  app,
  favorite,
  member,
  bnb,
  list,
  order,
  special,
  home,
  activity,
  packageMode,
  group,
  s3,
  tracking,
  country,
  cruise,
  tsBnb,
  tsMember,
  thsr,
};
