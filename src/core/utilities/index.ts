/** The shared utilities in one place. Code that also runs outside the app imports their own files: one of them reads the screen. */
export { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
export { getDefaultNavigationOptions } from '@/components/kv-mobile-components/header/getDefaultNavigationOptions';
export { mapCategoryIcon } from '@/components/kv-mobile-components/icons/mapCategoryIcon';
export { cleanUserType } from '@/components/kv-mobile-components/utilities/cleanUserType';
export { compareArrays } from '@/components/kv-mobile-components/utilities/compareArrays';
export { COUNTRY_CODE_USA } from '@/components/kv-mobile-components/utilities/countries';
export { screenHeight, screenWidth } from '@/components/kv-mobile-components/utilities/screenSize';
export { isEmail } from '@/components/kv-mobile-components/utilities/validators';
export { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
export { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
export { getSalesChannel } from '@/core/environment/salesChannel';
