import { create } from 'zustand';

/** Features that send the guest to log in and change what the login screens say. */
export const AUTH_FEATURE_SOURCE = { THSR_UPSELLING: 'thsr_upselling' } as const;

interface AuthFeatureSourceState {
  authFeatureSource: string | null;
  setAuthFeatureSource: (authFeatureSource: string | null) => void;
  clearAuthFeatureSource: () => void;
}

export const useAuthFeatureSourceStore = create<AuthFeatureSourceState>((set) => ({
  authFeatureSource: null,
  setAuthFeatureSource: (authFeatureSource) => set({ authFeatureSource }),
  clearAuthFeatureSource: () => set({ authFeatureSource: null }),
}));
