import { AppUtilsCore } from '@/common/AppUtilsCore';

/** The app's general helpers under one name. Each subject lives in a file of its own and is listed here. */
export class AppUtils extends AppUtilsCore {}
