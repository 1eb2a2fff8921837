import { REQUEST_TIMEOUT_MS } from '@/core/withTimeout';
import { buildEnvironment } from '@/platform/environment';

/** Allows only digits into the script, whatever the back end sends. */
const writeNumber = (storeRef: string) => (/^\d+$/.test(storeRef) ? String(Number(storeRef)) : "''");

/** The page posts this message when the ad couldn't be loaded. */
export const AD_MISSING = 'ad missing';

/** The HTML page that shows a store's weekly ad. A script of the ad's vendor fills it. */
export const getStoreSavingsTemplate = (storeRef = ''): string => `<!DOCTYPE html>
<html lang="en-US">
  <head>
    <meta charset="UTF-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1.0" />
    <script>
      // Also reports an ad that never loads.
      function checkAd() {
        if (window.ReactNativeWebView && !document.querySelector('#ShopLocalIframeWrapper > *'))
          window.ReactNativeWebView.postMessage('${AD_MISSING}');
      }
      setTimeout(checkAd, ${REQUEST_TIMEOUT_MS});
    </script>
    <script src="${buildEnvironment.weeklyAdUrl}/slplatform.js"></script>
    <title></title>
    <style>
      html, body, .container { width: 100%; height: 100%; margin: 0; padding: 0; background: transparent; }
    </style>
  </head>
  <body>
    <div class="container"><div id="ShopLocalIframeWrapper"></div></div>
  </body>
  <script>
    if (typeof window !== 'undefined' && window.shoplocalPlatform) {
      window.shoplocalPlatform.renderIframe(document.getElementById('ShopLocalIframeWrapper'), {
        country: 'us',
        language: 'en',
        configID: 'kestrova_full_config',
        storeRef: ${writeNumber(storeRef)},
      });
    } else checkAd();
  </script>
</html>`;
