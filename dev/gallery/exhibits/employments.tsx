/*
 * Arranges the parts of the employer pages with fixed content: the list, the body of a dialog, the
 * empty banner and the loading box. No state or handlers are involved, so buttons and cards can be
 * looked at but lead nowhere. The first employer comes from the shared sample company, the rest is
 * literal text.
 */
import {
  EmploymentDialogBody,
  EmploymentDialogName,
  EmploymentHint,
  ResendHint,
} from '../../../src/features/account/workProfiles/employmentDialog';
import {
  AddEmploymentButton,
  AddEmploymentCard,
  EmploymentCard,
  EmploymentList,
  EmploymentName,
  EmploymentStatus,
  EmploymentsLoaderBox,
  EmploymentsPage,
  EmploymentText,
  NoEmploymentsBanner,
} from '../../../src/features/account/workProfiles/employmentList';
import { EnterpriseLogoBox } from '../../../src/features/person/shared/EnterpriseLogoBox';
import { ClassicBigButton } from '../../../src/ui/buttons/ClassicBigButton';
import { Loader } from '../../../src/ui/feedback/Loader';
import { enterprise } from '../../records/company';

export const exhibits = {
  // Sets a selected card with a logo and a short text against an unselected one with no logo, a
  // long name and a status line. Both the card and the button for adding an employer are rendered,
  // whatever the width of the screen.
  EmploymentList: () => (
    <EmploymentsPage>
      <EmploymentList>
        <EmploymentCard isSelected>
          <EnterpriseLogoBox logoUrl={enterprise.logoUrl} />
          <EmploymentText>
            <EmploymentName>{enterprise.displayName}</EmploymentName>
          </EmploymentText>
        </EmploymentCard>
        <EmploymentCard>
          <EnterpriseLogoBox />
          <EmploymentText>
            <EmploymentName>Northern Lights Hotels and Conference Centres</EmploymentName>
            <EmploymentStatus>Waiting for manager approval</EmploymentStatus>
          </EmploymentText>
        </EmploymentCard>
        <AddEmploymentCard>Add employer</AddEmploymentCard>
      </EmploymentList>
      <AddEmploymentButton white>Add employer</AddEmploymentButton>
    </EmploymentsPage>
  ),
  // The seconds in the hint are plain text and do not count down, and the button stays disabled to
  // match them.
  EmploymentDialogBody: () => (
    <EmploymentDialogBody>
      <EnterpriseLogoBox />
      <EmploymentDialogName>Northern Lights Hotels</EmploymentDialogName>
      <EmploymentHint>Please open the activation link we emailed you.</EmploymentHint>
      <ClassicBigButton purple disabled>
        Resend
      </ClassicBigButton>
      <ResendHint>You can resend it in 42 sec</ResendHint>
    </EmploymentDialogBody>
  ),
  // The flex wrapper with a fixed height gives the banner a definite space to sit in; without it
  // the height would depend on the content alone.
  NoEmploymentsBanner: () => (
    <div style={{ display: 'flex', height: 300 }}>
      <NoEmploymentsBanner>
        <EmploymentHint>Add the employers that you work for.</EmploymentHint>
      </NoEmploymentsBanner>
    </div>
  ),
  EmploymentsLoaderBox: () => (
    <EmploymentsLoaderBox>
      <Loader blocking={false} />
    </EmploymentsLoaderBox>
  ),
};
