/** The app's name in requests to the back ends. */
export const getSalesChannel = () => 'ZIRIZIZU';
