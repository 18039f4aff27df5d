// The stand-in back end reads the files of texts too, so they import nothing but this type.

/** A text in every language of the app, side by side: so none is forgotten and they stay alike. */
export type Messages = Record<string, [zhTw: string, enUs: string, jaJp: string, koKr: string]>;
