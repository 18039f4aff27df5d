import { ListFailure } from './ListFailure';
import { Cover } from './OfflineCover.styles';

/** Lies over a list while the network is gone, so that the guest finds the same row again. */
export function OfflineCover() {
  return (
    <Cover>
      <ListFailure isOffline />
    </Cover>
  );
}
