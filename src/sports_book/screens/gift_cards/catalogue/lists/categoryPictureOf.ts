/**
 * Finds a category's bundled picture in a fixed table of lower-case first words. The bundler
 * resolves each require at build time, so the paths must be literals and a new picture needs its
 * own entry. A key need not match the file's name: 'baby' shows kids.webp.
 */
const pictures = new Map<string, number>([
  ['apparel', require('@/assets/pictures/giftCardCategories/apparel.webp')],
  ['automotive', require('@/assets/pictures/giftCardCategories/automotive.webp')],
  ['beauty', require('@/assets/pictures/giftCardCategories/beauty.webp')],
  ['dining', require('@/assets/pictures/giftCardCategories/dining.webp')],
  ['entertainment', require('@/assets/pictures/giftCardCategories/entertainment.webp')],
  ['grocery', require('@/assets/pictures/giftCardCategories/grocery.webp')],
  ['home', require('@/assets/pictures/giftCardCategories/home.webp')],
  ['baby', require('@/assets/pictures/giftCardCategories/kids.webp')],
  ['sports', require('@/assets/pictures/giftCardCategories/outdoors.webp')],
  ['pets', require('@/assets/pictures/giftCardCategories/pets.webp')],
  ['shoes', require('@/assets/pictures/giftCardCategories/shoes.webp')],
  ['travel', require('@/assets/pictures/giftCardCategories/travel.webp')],
]);

/** Goes by the category's first word. The vendor may add categories, and those have no picture. */
export function categoryPictureOf(category: string) {
  // 'Home_Garden', for example, gives 'Home' and then 'home', which is found. Other words yield
  // undefined, which the caller has to handle.
  const [firstWord = ''] = category.split('_');
  return pictures.get(firstWord.toLowerCase());
}
