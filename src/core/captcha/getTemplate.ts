/*
 * Builds, as one string, the HTML page that shows the captcha widget. When its document is ready,
 * the page tries to render the widget and, if the vendor's script hasn't arrived yet, tries again
 * each second. It then emits "load" and looks each second for the challenge frame, until it can
 * observe the style of the box two levels above it. From then on a change of opacity to "0" gives
 * "close" and a change to another value gives "challenge". `execute` and `reset` need the widget
 * id that rendering returns, so the app must wait for "load" before it calls them.
 */
import { buildEnvironment } from '@/platform/environment';

export interface CaptchaPageOptions {
  siteKey: string;
  /**
   * An invisible widget does nothing until the app calls `rnRecaptcha.execute`. A normal one shows
   * a checkbox and waits for the customer.
   */
  size: 'invisible' | 'normal';
  theme: string;
  /**
   * Used twice: as the language of the document and as the `hl` parameter of the vendor's script,
   * which sets the language of the widget.
   */
  lang: string;
}

/**
 * The page with the captcha vendor's widget. It sends events to the app as `{name: [arguments]}`, and the app calls
 * `rnRecaptcha`. The vendor has no event for a closed challenge, so the page watches the opacity of its box.
 */
export const getTemplate = ({ siteKey, size, theme, lang }: CaptchaPageOptions) => `<!DOCTYPE html>
<html lang="${lang}">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<title></title>
<style>
  html, body, .container { width: 100%; height: 100%; margin: 0; padding: 0; background: transparent; }
  .container { display: flex; align-items: center; justify-content: center; }
</style>
<script async src="${buildEnvironment.captchaUrl}/recaptcha/api.js?hl=${lang}" onerror="emit('error', 'not loaded')"></script>
<script>
  const emit = (name, ...args) => window.ReactNativeWebView.postMessage(JSON.stringify({ [name]: args }));
  const everySecond = (attempt) => {
    const timer = setInterval(() => attempt() && clearInterval(timer), 1000);
  };
  let widget;

  window.rnRecaptcha = {
    execute: () => grecaptcha.execute(widget),
    reset: () => grecaptcha.reset(widget),
  };

  function watchChallenge() {
    const frames = [...document.getElementsByTagName('iframe')];
    const frame = frames.find(({ src }) => src.includes('${buildEnvironment.captchaUrl}/recaptcha/api2/bframe'));
    if (!frame) return false;
    const challenge = frame.parentNode.parentNode;
    let opacity = challenge.style.opacity;
    if (Number(opacity) > 0) emit('challenge');
    new MutationObserver(() => {
      const last = opacity;
      opacity = challenge.style.opacity;
      if (opacity !== last) emit(Number(opacity) === 0 ? 'close' : 'challenge');
    }).observe(challenge, { attributes: true, attributeFilter: ['style'] });
    return true;
  }

  function render() {
    if (!window.grecaptcha || !grecaptcha.render) return false;
    widget = grecaptcha.render('recaptcha-container', {
      sitekey: '${siteKey}',
      size: '${size}',
      theme: '${theme}',
      callback: (token) => emit('verify', token),
      'expired-callback': () => emit('expire'),
      'error-callback': (error) => emit('error', error),
    });
    emit('load');
    everySecond(watchChallenge);
    return true;
  }

  document.addEventListener('DOMContentLoaded', () => render() || everySecond(render));
</script>
</head>
<body><div class="container"><div id="recaptcha-container"></div></div></body>
</html>`;
