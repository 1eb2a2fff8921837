import { useEffect, useRef } from 'react';

interface Props {
  url: string;
  body: string;
  /** The name of the frame that shows the answer. */
  target: string;
}

/** Posts a form to another origin, as only a form can. */
export function PostedForm({ url, body, target }: Props) {
  const form = useRef<HTMLFormElement>(null);
  useEffect(() => form.current?.submit(), []);
  return (
    <form ref={form} hidden method="post" action={url} target={target}>
      {[...new URLSearchParams(body)].map(([name, value], index) => (
        <input key={index} type="hidden" name={name} value={value} />
      ))}
    </form>
  );
}
