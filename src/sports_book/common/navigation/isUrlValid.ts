/** True for an http(s) URL with a dotted host. Anchored, so another scheme cannot pass by containing such a URL. */
export const isUrlValid = (text: string) => /^https?:\/\/[\w-]+(\.[\w-]+)+/.test(text.trim());
