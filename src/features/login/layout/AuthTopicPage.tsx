import styled from '@emotion/styled';
import type { ComponentProps, ReactNode } from 'react';
import { AuthText } from '../../person/shared/AuthText';
import { AuthPageContent } from './AuthPageContent';
import { AuthPageLayout } from './AuthPageLayout';

interface AuthTopicPageProps
  extends Pick<ComponentProps<typeof AuthPageLayout>, 'onBack' | 'mode' | 'asideType' | 'asidePicture'> {
  /** Product analytics know the page and its heading by it. */
  id?: string;
  icon?: ReactNode;
  title: ReactNode;
  text?: ReactNode;
  children?: ReactNode;
}

/** A page about one thing: its picture, what it is, and what there is to do. */
export function AuthTopicPage({ id, icon, title, text, children, ...layout }: AuthTopicPageProps) {
  return (
    <AuthPageLayout {...layout}>
      <AuthPageContent id={id} className={id}>
        {icon}
        <Words as="h1" className={id && `${id}-title`}>
          <b>{title}</b>
        </Words>
        {text && (
          <Words as="p" medium>
            {text}
          </Words>
        )}
        {children}
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/** The texts may hold an e-mail address, which is one long word. */
const Words = styled(AuthText)({ maxWidth: '100%', overflowWrap: 'anywhere' });
