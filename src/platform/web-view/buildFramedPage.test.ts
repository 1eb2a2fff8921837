import { buildFramedPage } from './buildFramedPage';

test('neither the address nor a script of the app can break out of its place before the page', () => {
  const page = buildFramedPage('<p>Page', 'https://x.example/"><b>', {
    key: '',
    before: 'write("</script><b>")',
  });
  expect(page.match(/"><b>|<\/script>/g)).toEqual(['</script>']);
});
