/** What companies' addresses end with: ".example.com". Empty: the search doesn't show an address. */
const COMPANY_HOST_SUFFIX: string = import.meta.env.VITE_COMPANY_HOST_SUFFIX ?? '';

/** The end of a company's address, which stands behind its name in the search: "app.example.com". */
export function findCompanyHost(address: string, suffix = COMPANY_HOST_SUFFIX) {
  const [, label = ''] = /\/\/(.*?)\./.exec(address) ?? [];
  return suffix && label.replace(/-?enterprise/, '') + suffix;
}
