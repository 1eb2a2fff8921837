/** What the back ends call the app. */
export const getSalesChannel = () => 'ZIRIZIZU';
