import { type ParamListBase, type RouteProp, useRoute } from '@react-navigation/native';

import { Name, Parameters, Wrapper } from './Placeholder.styles';

/** Stands where a screen is not built yet: the route's name and what it was opened with. */
export function Placeholder() {
  const { name, params } = useRoute<RouteProp<ParamListBase>>();
  return (
    <Wrapper testID={`placeholder-${name}`}>
      <Name>{name}</Name>
      <Parameters>{describe(params)}</Parameters>
    </Wrapper>
  );
}

// Handlers and elements ride along as parameters too, and may lead in circles.
function describe(params: object | undefined): string {
  const seen = new Set<unknown>();
  return JSON.stringify(
    params ?? {},
    (_, value) => {
      if (typeof value === 'function') return 'ƒ';
      if (typeof value !== 'object' || value === null) return value;
      if (seen.has(value)) return '…';
      seen.add(value);
      return value;
    },
    2,
  );
}
