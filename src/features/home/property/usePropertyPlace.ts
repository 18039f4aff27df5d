import { useEffect, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/data/store';
import type { ParamsOf } from '@/navigation';
import { commitStagedProperty, getTagCode, goToPropertyPlace } from './propertyPlace';

/** Keeps the property page's search where its route and its pickers want it. Answers whether it is there. */
export function usePropertyPlace(params: ParamsOf<'PropertyPage'>): boolean {
  const dispatch = useAppDispatch();
  const tempCriteria = useAppSelector(({ propertySearch }) => propertySearch.tempCriteria);
  const tagCode = getTagCode(params.tagString);
  const [placedParams, setPlacedParams] = useState<typeof params>();

  useEffect(() => {
    let isCurrent = true;
    dispatch(goToPropertyPlace(params, () => isCurrent)).then(() => {
      if (isCurrent) setPlacedParams(params);
    });
    return () => {
      isCurrent = false;
    };
  }, [params, dispatch]);

  // Each choice counts at once, also while its picker still lies above the page.
  useEffect(() => {
    if (Object.keys(tempCriteria).length > 0) dispatch(commitStagedProperty(tagCode));
  }, [tempCriteria, tagCode, dispatch]);

  return (placedParams === params || !!params.dismissModal) && Object.keys(tempCriteria).length === 0;
}
