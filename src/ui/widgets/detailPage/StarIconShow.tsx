import { StarIcon } from './blocks.styles';

/** As many stars as a rating has, for a StarWrapper or StarTopWrapper. */
export function StarIconShow(count: number) {
  return Array.from({ length: count }, (_, index) => <StarIcon key={`star-icon-${index}`} />);
}
