import { useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { LOCALE_ZH_TW, OvLocale } from '@/core/locale';
import { type RootState, useAppDispatch } from '@/data/store';
import { setIsSurveyPopupShowedBefore } from '@/data/store/app';

const DELAY_MS = 30_000;

/** Asks for an opinion a while after the guest has reached the end of the page: once a launch, only in Chinese. */
export function useSurveyPopup() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [isOpen, setIsOpen] = useState(false);
  const isScheduled = useRef(false);

  function schedule() {
    if (isScheduled.current || OvLocale.getLocale() !== LOCALE_ZH_TW) return;
    if (store.getState().app.isSurveyPopupShowedBefore) return;
    isScheduled.current = true;
    setTimeout(() => setIsOpen(true), DELAY_MS);
  }

  function close() {
    setIsOpen(false);
    dispatch(setIsSurveyPopupShowedBefore());
  }

  return { isOpen, schedule, close };
}
