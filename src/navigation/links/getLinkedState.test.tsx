import { getLinkedState } from './getLinkedState';
import { parseUrl } from './parseUrl';

const site = 'https://www.kestrova.example';

interface Routes {
  routes: { name: string; params?: object; path?: string; state?: Routes }[];
}
/** The routes that a link opens, such as "Tab > ShopTab > Shop, ProductDetails", and the parameters of the top one. */
function describeRoutes({ routes }: Routes): [string, unknown] {
  const top = routes.at(-1)!;
  const names = routes.map(({ name }) => name).join(', ');
  if (!top.state) return [names, top.name === 'NotFound' ? top.path : (top.params ?? {})];
  const [inner, given] = describeRoutes(top.state);
  return [`${names} > ${inner}`, given];
}
const follow = async (link: string) => describeRoutes(getLinkedState(await parseUrl(link)) as Routes);

const home = 'Tab > HomeTab > Home';
const product = 'Tab > ShopTab > Shop, ProductDetails';
const decoder = '/ecomm/b2c/v2/currentUser/vehicles/vehicleDecoder';
const diy = `${site}/diy/external-lights?step=2&from=mail#pads`;

test.each<[string, string, unknown]>([
  ['/', home, {}],
  [`${site}/?cmpid=spring`, home, {}],
  ['cart', home, { modalScreenName: 'PurchaseModal' }],
  ['/weekly/circular', home, { modalScreenName: 'StoreSavingsHome' }],
  ['/home/SearchModal', home, { modalScreenName: 'SearchModal' }],
  ['/p/brake-pads/987_0_0', product, { skuNumber: '987', seoUrl: '/p/brake-pads/987_0_0' }],
  [
    '/p/nuts&bolts+50%25/cart/987_0_0/',
    product,
    { skuNumber: '987', seoUrl: '/p/nuts&bolts+50%25/cart/987_0_0/' },
  ],
  ['/rewards', 'Tab > AccountTab > Account, Rewards', {}],
  [diy, 'Tab, WebViewModal', { source: diy }],
  [`${site}/webview?title=Sale&source=${site}/lp/faqs`, 'Tab, WebViewModal', { source: `${site}/lp/faqs` }],
  ['/rewards/history?page=2', 'Tab, NotFound', '/rewards/history?page=2'],

  // A link from outside must not control what the app shows as its own content.
  ['/home/OrderConfirmationModal', 'Tab, NotFound', '/home/OrderConfirmationModal'],
  ['/home?modalScreenName=PayPalModal', home, {}],
  ['/pdp/987?title=Free&productId=1&seoUrl=/p/pads', product, { skuNumber: '987', seoUrl: '/p/pads' }],
  ['/pdp/987?seoUrl=.evil.example/p/pads', product, { skuNumber: '987' }],
  ['/pdp/987?seoUrl=//evil.example/p/pads', product, { skuNumber: '987' }],
  ['/pdp/987?seoUrl=//', product, { skuNumber: '987' }],
  // The product page's "Customize" button would open this URL with the customer's session.
  [`/pdp/987?seoUrl=${decoder}%23/p/mats`, product, { skuNumber: '987' }],
  ['/webview?source=https://evil.example/', 'Tab, NotFound', '/webview?source=https://evil.example/'],
  ['/webview?source=javascript:alert(1)', 'Tab, NotFound', '/webview?source=javascript:alert(1)'],
  [`/webview?source=${site}${decoder}`, 'Tab, NotFound', `/webview?source=${site}${decoder}`],
  [`/${decoder.replace('ecomm', '%65comm')};diy`, 'Tab, NotFound', ''],
  ['https://evil.example/diy/brakes', 'Tab, NotFound', ''],
  ['https://www.kestrova.example@evil.example/diy', 'Tab, NotFound', '@evil.example/diy'],
  ['https://www.kestrova.example.evil.example/cart', 'Tab, NotFound', '.evil.example/cart'],
  ['http://www.kestrova.example/cart', 'Tab, NotFound', ''],
])('%s opens %s', async (link, routes, params) => {
  expect(await follow(link)).toEqual([routes, params]);
});
