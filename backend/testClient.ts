/** A client for tests. It keeps its cookies, as the app does. */
export const createTestClient = (url: string) => {
  const cookies = new Map<string, string>();
  return {
    cookies,
    call: async (method: string, path: string, body?: unknown) => {
      const reply = await fetch(url + path, {
        method,
        headers: { Cookie: [...cookies].map(([name, value]) => `${name}=${value}`).join('; ') },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      for (const cookie of reply.headers.getSetCookie()) {
        const [, name, value] = /^([^=]+)=([^;]*)/.exec(cookie)!;
        cookies.set(name!, value!);
      }
      const text = await reply.text();
      return {
        status: reply.status,
        // oxlint-disable-next-line typescript/no-explicit-any -- each test knows the type of its reply
        body: (text ? JSON.parse(text) : undefined) as any,
      };
    },
  };
};
