import { capitalize } from 'es-toolkit/string';

/** "HOME_AND_GARDEN" reads "Home And Garden". */
export const categoryLabelOf = (category: string) => category.split(/[_ ]/).map(capitalize).join(' ');
