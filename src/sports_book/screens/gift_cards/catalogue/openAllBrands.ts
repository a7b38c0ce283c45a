/*
 * Opens the categories screen without a categoryIndex, unlike a press on a category, which passes
 * one.
 */
import { RootNavigation } from '@/common/navigation/RootNavigation';

export const openAllBrands = () => RootNavigation.navigate('OffersCategoriesScreen');
