/** Encodes the text's UTF-8 bytes. `btoa` alone throws on characters outside Latin-1. */
export const base64Of = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));
