import { buildFramedPage } from './buildFramedPage';

test('neither the address nor an injected script can break out of the markup before the page', () => {
  const page = buildFramedPage('<p>Page', 'https://x.example/"><b>', {
    key: '',
    before: 'write("</script><b>")',
  });
  expect(page.match(/"><b>|<\/script>/g)).toEqual(['</script>']);
});
