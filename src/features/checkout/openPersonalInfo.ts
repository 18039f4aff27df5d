import { navigate, ROUTE_NAME_MAP } from '@/navigation';

/** From the second step of the checkout back to the first. */
export const openPersonalInfo = () => navigate(ROUTE_NAME_MAP.PERSONAL_INFO, { isFromCheckIn: true });
