/*
 * Ends a list with a constant bottom margin, adding loading dots while `isLoading` holds.
 */
import { DotLoading } from './DotLoading';
import { Wrapper } from './ListFooter.styles';

export function ListFooter({ isLoading = false }: { isLoading?: boolean }) {
  return <Wrapper>{!!isLoading && <DotLoading containerStyle={{ paddingVertical: 16 }} />}</Wrapper>;
}
