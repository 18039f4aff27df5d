import type { PreviewInput } from '@/data/builders/orderBodies';
import type { CountryRecord, ExclusiveCoupon, OrderPreview } from '@/data/http';
import type { CheckCustomerInfo } from '@/data/rules/customerFields';
import type { ChildOption, getRemainingPeople } from '@/data/rules/roomDistribution';
import type { RegisterFieldRef } from '@/ui/form/FormErrorContext';
import type { useFormErrorScroll } from '@/ui/form/useFormErrorScroll';
import type { OVModalProps } from '@/ui/widgets/OVModal';
import type { CheckProduct, CheckRatePlan, CheckRoom } from './checkRecords';
import type { CheckForm } from './createCheckForm';
import type { CheckFacts } from './getCheckFacts';

export type CheckStep = 'personalInfo' | 'checkinInfo';

/** All that a preview is asked with. */
export type OrderPreviewInput = PreviewInput & {
  withContactInfo?: boolean;
  contactCallingCode?: string;
  callingCode?: string;
};

export type CheckAlert = Pick<OVModalProps, 'title' | 'message' | 'positiveButton' | 'negativeButton'>;

interface StepProps {
  /** The same that `useCheckForm()` gives to the sections. */
  form: CheckForm;
  facts: CheckFacts;
  bnb: CheckProduct;
  room: CheckRoom;
  ratePlan: CheckRatePlan;
  lastPrice?: number;
  /** Empty until the first answer of this step. */
  orderPreview: Partial<OrderPreview>;
  isLoading: boolean;
  setStep: (step: CheckStep) => void;
  setModalVisible: (isVisible: boolean) => void;
  setModalMessage: (alert: CheckAlert) => void;
  scrollToFirstError: ReturnType<typeof useFormErrorScroll>['scrollToFirstError'];
  registerFieldRef: RegisterFieldRef;
}

/** What checkout hands to its first step, the screen `PersonalInfo` of `sections/`. */
export interface PersonalInfoProps extends StepProps {
  partnerNameHash: string;
  countries: CountryRecord[];
  checkCustomerInfo: Omit<
    CheckCustomerInfo,
    `show${'Name' | 'BirthDate' | 'Nationality' | 'Gender' | 'Passport'}${string}`
  >;
}

/** What checkout hands to its second step, the screen `CheckinInfo` of `sections/`. */
export interface CheckinInfoProps extends StepProps {
  /** For the coupon picker. */
  order: OrderPreviewInput;
  /** The product's own, unless this order can't have it. */
  ownCoupon?: ExclusiveCoupon;
  isRefundPolicyChanged: boolean;
  /** The fields that the first step judges and shows. */
  personalInfoFields: string[];
  checkCustomerInfo: CheckCustomerInfo;
  remainingPeople: ReturnType<typeof getRemainingPeople>;
  childOptions: ChildOption[];
  capacity?: number;
  parentOrderId?: string;
  refetchOrderPreview: () => Promise<unknown>;
}
