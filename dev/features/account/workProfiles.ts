/** Employers that the person has asked, and that have yet to answer. */
export const pendingEngagements = [
  {
    enterpriseId: 'ent-dockside',
    enterpriseName: 'dockside',
    enterpriseDisplayName: 'Dockside Diner',
    approvalStatus: 'Pending',
  },
  {
    enterpriseId: 'ent-orchard',
    enterpriseName: 'orchard',
    enterpriseDisplayName: 'Orchard Street Market',
    addEngagementVerificationStatus: 'PendingVerification',
  },
];
