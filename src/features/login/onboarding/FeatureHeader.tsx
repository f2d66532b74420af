import styled from '@emotion/styled';
import { useAppState } from '../../../core/session/AppContext';
import { EnterpriseLogoBox } from '../../person/shared/EnterpriseLogoBox';

interface FeatureHeaderProps {
  title?: string;
  /** The address of the picture. */
  picture: string;
}

/** Opens a page on a phone, where the enterprise's logo stands on its edge. Wide screens have a picture beside the page. */
export function FeatureHeader({ title, picture }: FeatureHeaderProps) {
  const { enterpriseData } = useAppState();
  return (
    <Header className="create-tavrin-profile">
      {title && <Bar>{title}</Bar>}
      <Picture url={picture} />
      <EnterpriseLogoBox logoUrl={enterpriseData?.logoUrl} />
    </Header>
  );
}

const Header = styled.header(({ theme }) => ({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  width: '100%',
  // Covers the page's padding at the top.
  marginBlockStart: -48,
  '& > :last-child': { marginBlockStart: -25 },
  [`@media ${theme.themeDevices.card}`]: { display: 'none' },
}));

const Bar = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  width: '100%',
  minHeight: 50,
  padding: '4px 16px',
  background: theme.colors.tavrinColor,
  color: '#fff',
  fontSize: '1rem',
  textAlign: 'center',
}));

const Picture = styled.div<{ url: string }>(({ url }) => ({
  width: '100%',
  height: '30vh',
  background: `center 40% / auto 70% no-repeat url(${JSON.stringify(url)}), linear-gradient(#242365, #4f5dba)`,
}));
