import { useEffect, useRef } from 'react';

interface Props {
  url: string;
  body: string;
  /** The name of the frame that shows the response. */
  target: string;
}

/** Posts fields to another origin and shows the response in a frame, which only a real form can do. */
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
