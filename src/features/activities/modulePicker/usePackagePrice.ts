import { type UseMutationOptions, useMutation } from '@tanstack/react-query';

import { type ApiResponse, api, type PackagePriceQuote, type PackagePriceRequest } from '@/data/http';

type PriceInput = { activityId: number | string; packageId: number; request: PackagePriceRequest };
type PriceOptions = Omit<UseMutationOptions<ApiResponse<PackagePriceQuote>, Error, PriceInput>, 'mutationFn'>;

/** Asks for the price of a package as it is put together. Only the last request counts. */
export function usePackagePrice(options: PriceOptions = {}) {
  return useMutation({
    mutationFn: ({ activityId, packageId, request }) =>
      api.packageMode.postPackagePrice(activityId, packageId, request),
    ...options,
  });
}
