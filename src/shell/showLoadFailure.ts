import { isPageOutdated } from '../loading/outdatedPage';

/**
 * Says that a screen could not be loaded, in English: neither texts nor widgets are there to say it better. Without
 * it a page would show its placeholder for good.
 */
export function showLoadFailure(container: Element, tryAgain: () => void) {
  const message = document.createElement('p');
  message.textContent = isPageOutdated()
    ? 'There is a newer version of this page.'
    : 'Something went wrong. Please check your connection.';
  const button = document.createElement('button');
  button.textContent = 'Try again';
  button.style.cssText = 'min-height: 44px; padding: 0 24px; font: inherit';
  button.addEventListener('click', () => {
    button.disabled = true;
    tryAgain();
  });
  const notice = document.createElement('div');
  notice.role = 'alert';
  notice.style.cssText = 'padding: 200px 16px; text-align: center; font-family: Roboto, Arial, sans-serif';
  notice.append(message, button);
  container.replaceChildren(notice);
}
