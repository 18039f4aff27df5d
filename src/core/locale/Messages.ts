/** A text in every language of the app, side by side: so none is forgotten and they stay alike. */
export type Messages = Record<string, [zhTw: string, enUs: string, jaJp: string, koKr: string]>;
