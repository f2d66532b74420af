/*
 * Shows the parts of the sign-in pages, singly and put together. `PageLayouts` is the interactive
 * one: its buttons set the aside and the mode, which flow into one `AuthPageLayout`. The login
 * state around that layout is fixed, so its content can read a company but can't change anything.
 */
import { type ReactNode, useState } from 'react';
import { IdpType } from '../../../src/core/vocabulary/IdpType';
import { useTavrinProfileBenefits } from '../../../src/features/login/benefits/useTavrinProfileBenefits';
import { LoginStateContext } from '../../../src/features/login/context/LoginStateContext';
import { EnterpriseHeader } from '../../../src/features/login/enterprise/EnterpriseHeader';
import { IdentityProviderButton } from '../../../src/features/login/identityProviders/IdentityProviderButton';
import { AppLogoIcon } from '../../../src/features/login/layout/AppLogoIcon';
import { AuthForm } from '../../../src/features/login/layout/AuthForm';
import type { AsideType } from '../../../src/features/login/layout/AuthPageAside';
import { AuthPageContent } from '../../../src/features/login/layout/AuthPageContent';
import { AuthPageLayout } from '../../../src/features/login/layout/AuthPageLayout';
import { AuthPageMode } from '../../../src/features/login/layout/AuthPageMode';
import { NeedHelpLink } from '../../../src/features/login/layout/NeedHelpLink';
import { AuthLinkText, UnderlinedText } from '../../../src/features/person/shared/AuthLinkText';
import { AuthText, AuthTextRow } from '../../../src/features/person/shared/AuthText';
import { ClassicBigButton } from '../../../src/ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../src/ui/forms/AuthTextField';
import { FlowRouter } from '../../../src/ui/navigation/FlowRouter';
import { enterprise } from '../../records/company';
import { Row } from './Row';

/**
 * Each entry becomes a button in `PageLayouts`. The type checks that an entry is valid, but not
 * that the list is complete.
 */
const ASIDES: AsideType[] = [
  'logo',
  'small',
  'mobile-promotion',
  'create-tavrin-profile',
  'information-time',
];

export const exhibits = {
  AuthPageLayout: PageLayouts,
  // From no props at all, through a name alone, to the whole company record.
  EnterpriseHeader: () => (
    <Row>
      <EnterpriseHeader />
      <EnterpriseHeader displayName="Harbor Lane Bakeries" />
      <EnterpriseHeader {...enterprise} />
    </Row>
  ),
  AuthText: () => (
    <>
      <AuthText as="p">
        Your employer is <b>Harbor Lane Bakeries</b>. See <a href="#AuthText">all employers</a>.
      </AuthText>
      <AuthText as="p" medium error>
        We couldn't find this company.
      </AuthText>
      <AuthText as="p" small textAlign="start">
        You can change this later.
      </AuthText>
      <AuthTextRow as="p">
        <AppLogoIcon size={24} /> <b>Tavrin</b>
      </AuthTextRow>
    </>
  ),
  AuthLinkText: () => (
    <FlowRouter>
      <Row>
        <UnderlinedText>Sign in to your profile</UnderlinedText>
        <AuthLinkText>Create one</AuthLinkText>
        <NeedHelpLink />
      </Row>
    </FlowRouter>
  ),
  // The three states of a field: empty and required, filled with an error text, and read-only with
  // a link at its end.
  AuthTextField: () => (
    <AuthForm style={{ maxWidth: 280 }}>
      <AuthTextField placeholder="Last name" required />
      <AuthTextField placeholder="Email" defaultValue="maya@" errorText="Please check this address." />
      <AuthTextField placeholder="Phone" readOnly endAdornment={<AuthLinkText>Edit</AuthLinkText>} />
    </AuthForm>
  ),
  // Built from the values of `IdpType`, so a provider added there appears here without a change.
  IdentityProviderButton: () => (
    <Row>
      {Object.values(IdpType).map((provider) => (
        <IdentityProviderButton key={provider} provider={provider} />
      ))}
    </Row>
  ),
  // The hook runs twice in each render, unconditionally, as hooks must. The list holds all slides
  // of the default variant and just the first of the other. `imgUrl` is the key, so no two slides
  // shown may share a picture.
  useTavrinProfileBenefits: () => (
    <Row>
      {[...useTavrinProfileBenefits(), ...useTavrinProfileBenefits(true).slice(0, 1)].map((slide) => (
        <figure key={slide.imgUrl} style={{ width: 160, margin: 0 }}>
          <img src={slide.imgUrl} alt="" />
          <AuthText as="figcaption" small>
            <b>{slide.title}</b>
            <br />
            {slide.text}
          </AuthText>
        </figure>
      ))}
    </Row>
  ),
};

function PageLayouts() {
  // The type argument is needed: from `'logo'` alone React's types would infer `string`, which
  // `asideType` doesn't accept.
  const [asideType, setAsideType] = useState<AsideType>('logo');
  const [mode, setMode] = useState(AuthPageMode.NORMAL);
  // Derived from `mode` and not stored, so the pressed state of the button can't drift from the
  // layout.
  const isEmbedded = mode === AuthPageMode.EMBEDDED;
  return (
    <>
      <Row>
        {ASIDES.map((type) => (
          <Choice key={type} isChosen={type === asideType} onChoose={() => setAsideType(type)}>
            {type}
          </Choice>
        ))}
        <Choice
          isChosen={isEmbedded}
          onChoose={() => setMode(isEmbedded ? AuthPageMode.NORMAL : AuthPageMode.EMBEDDED)}
        >
          embedded
        </Choice>
      </Row>
      <LoginStateContext
        value={{
          state: { enterpriseProfile: enterprise },
          // The three callbacks satisfy the context's type and do nothing, so the company stays in
          // place whatever is pressed. Going back is handled by `onBack`, which returns to the
          // `logo` aside and leaves the mode alone.
          update: () => {},
          reset: () => {},
          leaveAttempt: () => {},
        }}
      >
        <AuthPageLayout asideType={asideType} mode={mode} onBack={() => setAsideType('logo')}>
          <AuthPageContent>
            <EnterpriseHeader />
            <ClassicBigButton purple>Continue</ClassicBigButton>
          </AuthPageContent>
        </AuthPageLayout>
      </LoginStateContext>
    </>
  );
}

/**
 * A toggle button that tells its state through `aria-pressed`. The gallery's test probes 21 pixels
 * above and below the middle of a control; a height of 44 reaches 22 each way, so a lower button
 * could fail it.
 */
function Choice(props: { isChosen: boolean; onChoose: () => void; children: ReactNode }) {
  return (
    <button type="button" aria-pressed={props.isChosen} style={{ minHeight: 44 }} onClick={props.onChoose}>
      {props.children}
    </button>
  );
}
