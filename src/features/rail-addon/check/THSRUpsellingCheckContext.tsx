import { createContext, type ReactNode, use, useState } from 'react';

import type { Bnb, CountryRecord, Member, THSRUpsellingPreview } from '@/data/http';
import type { ParsedItinerary, ParsedMemberOrder, SubOrderPreviewRequest } from './checkRecords';

/** What a checkout of rail tickets is about. On the way only the first price changes, with the day. */
export interface CheckoutFacts {
  bnb: Bnb;
  member: Member;
  memberOrder: ParsedMemberOrder;
  itinerary: ParsedItinerary;
  countries: CountryRecord[];
  /** With which the price was first asked for, without a coupon. */
  previewRequest: SubOrderPreviewRequest;
  firstPreview: THSRUpsellingPreview;
}

interface THSRUpsellingCheckState extends CheckoutFacts {
  /** The last price that came with a coupon that is good, or without one. The order is made of it. */
  preview: THSRUpsellingPreview;
  setPreview: (preview: THSRUpsellingPreview) => void;
}

const THSRUpsellingCheckContext = createContext<THSRUpsellingCheckState | null>(null);

export function THSRUpsellingCheckProvider({ children, ...facts }: CheckoutFacts & { children: ReactNode }) {
  const [preview, setPreview] = useState(facts.firstPreview);
  return <THSRUpsellingCheckContext value={{ ...facts, preview, setPreview }}>{children}</THSRUpsellingCheckContext>;
}

export function useTHSRUpsellingCheckContext(): THSRUpsellingCheckState {
  const state = use(THSRUpsellingCheckContext);
  if (!state) throw new Error('Missing THSRUpsellingCheckContext.Provider in the tree');
  return state;
}
