import { announce } from './announce';
import { createNoticeStore } from './noticeStore';

export type UndoNotice = {
  title: string;
  /** Undoes the removal; without it the notice only informs. */
  backBtn?: () => void;
  /** Sends the removal that the notice holds back. */
  onRemove: () => void;
};

export const FADE_MS = 500;
const UNDO_TIME_MS = 7000;
const INFORM_TIME_MS = 1850;

export const undoNoticeStore = createNoticeStore<UndoNotice & { id: number; isLeaving: boolean }>();

let lastId = 0;
let timer: ReturnType<typeof setTimeout> | undefined;
/** The notice whose removal is neither sent nor undone. Taking it from here is what makes it run only once. */
let held: UndoNotice | null = null;

function takeHeld(): UndoNotice | null {
  const notice = held;
  held = null;
  clearTimeout(timer);
  return notice;
}

export function show(notice: UndoNotice): void {
  takeHeld()?.onRemove();
  lastId += 1;
  const shown = { ...notice, id: lastId, isLeaving: false };
  held = notice;
  undoNoticeStore.set(shown);
  announce(notice.title);
  timer = setTimeout(() => leave(shown.id), notice.backBtn ? UNDO_TIME_MS : INFORM_TIME_MS);
}

function leave(id: number): void {
  const due = takeHeld();
  const shown = undoNoticeStore.get();
  if (shown?.id === id) {
    undoNoticeStore.set({ ...shown, isLeaving: true });
    timer = setTimeout(() => undoNoticeStore.set(null), FADE_MS);
  }
  due?.onRemove();
}

/** Sends a removal now that can still be undone: a phone may end the app before its time is over. */
export const sendHeld = () => leave(lastId);

export function onRecoveryPress({ backBtn }: { backBtn: () => void }): void {
  // While the notice fades its removal is already sent, and too late to undo.
  if (!held) return;
  takeHeld();
  undoNoticeStore.set(null);
  backBtn();
}

export function onBlankPress({ onRemove }: { onRemove: () => void }): void {
  const isAlreadySent = undoNoticeStore.get()?.isLeaving === true;
  takeHeld();
  undoNoticeStore.set(null);
  if (!isAlreadySent) onRemove();
}

/** Only hides: the removal is still sent when its time is over. */
export function hide(): void {
  undoNoticeStore.set(null);
}
