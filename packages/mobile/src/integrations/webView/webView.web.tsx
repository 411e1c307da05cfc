import { createElement, useEffect, useImperativeHandle, useMemo } from 'react';
import { networkErrorText } from '@/core/http/errorTexts';
import { isSameOrigin } from '@/core/http/url';
import { postedMessages, recordCalls } from '@/integrations/standIns';
import type { WebViewProps } from './webView';

const call = recordCalls('webView');

/** The local marketplace identifies the customer by this parameter. */
const withCookie = (url: string, { Cookie = '' }: Record<string, string>) => {
  const address = new URL(url);
  address.searchParams.set('cookie', Cookie);
  return address.href;
};

/** Browsers can't send headers with the request of an iframe, so the call is recorded with the headers instead. */
export function WebView({ ref, url, headers, onMessage, onFail, testID }: WebViewProps) {
  useImperativeHandle(ref, () => ({ goBack: () => call('goBack') }), []);

  const sentHeaders = JSON.stringify(headers);
  const isLoaded = useMemo(() => {
    try {
      call('load', { url, headers: JSON.parse(sentHeaders) });
      return true;
    } catch {
      return false;
    }
  }, [url, sentHeaders]);

  useEffect(() => {
    if (!isLoaded) onFail?.(networkErrorText());
  }, [isLoaded, onFail]);

  useEffect(() => {
    const receive = (text: unknown, origin: string) => {
      if (typeof text === 'string' && isSameOrigin(origin, url)) onMessage(text);
    };
    const onPost = ({ data, origin }: MessageEvent) => receive(data, origin);
    window.addEventListener?.('message', onPost);
    const stopListening = postedMessages.listen(({ text, origin = url }) => receive(text, origin));
    return () => {
      window.removeEventListener?.('message', onPost);
      stopListening();
    };
  }, [url, onMessage]);

  return createElement('iframe', {
    src: isLoaded ? withCookie(url, headers) : undefined,
    title: url,
    'data-testid': testID,
    style: { flex: 1, border: 0 },
  });
}
