import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import { LOCALE_ZH_TW, OvLocale } from '@/core/locale';
import { type RootState, useAppDispatch } from '@/data/store';
import { setListSurveyPopupShowedBefore } from '@/data/store/app';

const DELAY_MS = 40_000;

/** Asks for the guest's opinion a while after a list has opened: once a launch, and only in Chinese. */
export function useSurveyPopup() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    if (OvLocale.getLocale() !== LOCALE_ZH_TW || store.getState().app.isListSurveyPopupShowedBefore) return undefined;
    const timer = setTimeout(() => setIsOpen(true), DELAY_MS);
    return () => clearTimeout(timer);
  }, [store]);

  function close() {
    setIsOpen(false);
    dispatch(setListSurveyPopupShowedBefore());
  }

  return { isOpen, close };
}
