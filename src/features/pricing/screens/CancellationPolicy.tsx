/*
 * Shows refund terms from the route's params alone, without loading anything. The product type
 * picks one of two views: rail bundles get a fixed policy that takes no props, and other types, or
 * none, get an infographic drawn from the refund policy and the check-in date. A missing date
 * counts as today.
 */
import { inDays } from '@/core/time';
import { BNB_TYPE } from '@/core/utils';
import type { RoomRefundPolicy } from '@/data/http';
import { CancellationPolicyInfographic } from '../blocks/CancellationPolicyInfographic';
import { THSRRefundPolicy } from '../THSRRefundPolicy';
import { BottomSpace, Container, Wrap } from './CancellationPolicy.styles';

type CancellationPolicyParams = {
  refundPolicy?: Partial<RoomRefundPolicy>;
  /** "YYYY-MM-DD" */
  checkInDate?: string;
  timezone?: string;
  fromViewPage?: boolean;
  bnbType?: number;
};

/**
 * Merges this screen's params into the shared route types, so the declaration must change along
 * with the params type.
 */
declare module '@/navigation/RouteParams' {
  interface RouteParams {
    CancellationPolicy: CancellationPolicyParams;
  }
}

/** The terms of a rate plan, before it is booked. */
export function CancellationPolicy({ route }: { route: { params?: CancellationPolicyParams } }) {
  // Params may be missing altogether; the infographic then gets an empty policy and Taipei time.
  const {
    refundPolicy = {},
    checkInDate,
    timezone = 'Asia/Taipei',
    fromViewPage = false,
    bnbType,
  } = route.params ?? {};

  return (
    <Container testID="cancellation-policy-screen">
      <Wrap>
        {bnbType === BNB_TYPE.THSR_BNB ? (
          <THSRRefundPolicy />
        ) : (
          <CancellationPolicyInfographic
            refundPolicy={refundPolicy}
            checkInDate={checkInDate ?? inDays(0)}
            timezone={timezone}
            fromViewPage={fromViewPage}
          />
        )}
      </Wrap>
      <BottomSpace />
    </Container>
  );
}
