import { usePageTitle } from '../../core/bridge/usePageTitle';
import { HiddenText } from '../labels/HiddenText';

/** A title that the host shows above the page. Whoever listens to the page finds it here, as its heading. */
export function HostTitle({ children }: { children: string }) {
  usePageTitle(children);
  return <HiddenText as="h1">{children}</HiddenText>;
}
