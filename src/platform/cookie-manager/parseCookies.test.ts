import { parseCookies } from './parseCookies';

test('cookies are parsed even between malformed ones', () => {
  const read = parseCookies('JSESSIONID=a=b; odd; redirect_url="https://shop.example/?a=1"; empty=');
  expect(Object.values(read).map(({ name, value }) => [name, value])).toEqual([
    ['JSESSIONID', 'a=b'],
    ['redirect_url', 'https://shop.example/?a=1'],
    ['empty', ''],
  ]);
  expect(parseCookies('')).toEqual({});
});
