/** Whether a Chinese character is still being spelled: its sounds stand in the text until it is chosen. */
export const containsZhuyin = (text: string): boolean => /[\u3100-\u312F\u31A0-\u31BF]/.test(text);
