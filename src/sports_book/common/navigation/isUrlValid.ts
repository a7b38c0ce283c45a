/** A web address with a dotted host. It must begin so: another scheme may not pass by merely containing one. */
export const isUrlValid = (text: string) => /^https?:\/\/[\w-]+(\.[\w-]+)+/.test(text.trim());
