import type { ReactNode } from 'react';
import { AuthPageContent } from './AuthPageContent';
import { AuthPageLayout } from './AuthPageLayout';
import { AuthText } from './AuthText';

interface AuthTopicPageProps {
  /** Product analytics know the page and its heading by it. */
  id?: string;
  icon?: ReactNode;
  title: ReactNode;
  text?: ReactNode;
  onBack?: () => void;
  children?: ReactNode;
}

/** A page about one thing: its picture, what it is, and what there is to do. */
export function AuthTopicPage({ id, icon, title, text, onBack, children }: AuthTopicPageProps) {
  return (
    <AuthPageLayout onBack={onBack}>
      <AuthPageContent id={id} className={id}>
        {icon}
        <AuthText as="h1" className={id && `${id}-title`}>
          <b>{title}</b>
        </AuthText>
        {text && (
          <AuthText as="p" medium>
            {text}
          </AuthText>
        )}
        {children}
      </AuthPageContent>
    </AuthPageLayout>
  );
}
