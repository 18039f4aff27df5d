import NetInfo, { type NetInfoState, useNetInfo } from '@react-native-community/netinfo';

export interface Reachability {
  /** "wifi", "cellular", "none", "unknown" … */
  type: string;
  /** Null while it is not determined yet. */
  isConnected: boolean | null;
}

// An iPhone would ask a server of Google's every minute whether the internet answers, and nobody reads that.
NetInfo.configure({ reachabilityShouldRun: () => false });

const toReachability = ({ type, isConnected }: NetInfoState): Reachability => ({ type, isConnected });

export const reachability = {
  subscribe: (listener: (state: Reachability) => void): (() => void) =>
    NetInfo.addEventListener((state) => listener(toReachability(state))),
  fetch: async (): Promise<Reachability> => toReachability(await NetInfo.fetch()),
};

/** A state not yet determined counts as connected. */
export function useIsConnected(): boolean {
  return useNetInfo().isConnected !== false;
}
