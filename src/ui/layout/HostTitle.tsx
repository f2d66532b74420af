import { usePageTitle } from '../../core/bridge/usePageTitle';
import { HiddenText } from '../labels/HiddenText';

/** A title that the host shows above the page. Screen readers find it here, as the heading of the page. */
export function HostTitle({ children }: { children: string }) {
  usePageTitle(children);
  return <HiddenText as="h1">{children}</HiddenText>;
}
