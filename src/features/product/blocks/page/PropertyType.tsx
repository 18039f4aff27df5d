import { TypeBadge, TypeName } from './PropertyType.styles';

/** What kind of place a stay is. */
export function PropertyType({ typeName = '' }: { typeName: string }) {
  return (
    <TypeBadge>
      <TypeName>{typeName}</TypeName>
    </TypeBadge>
  );
}
