/** Markup in which each link has given way to its content. Mentions of people stay links. */
export function stripAnchorsExceptMentions(html = ''): string {
  return html.replace(/<a((?:\s[^>]*)?)>(.*?)<\/a>/g, (anchor, attributes: string, content: string) =>
    /\sdata-mention/i.test(attributes) ? anchor : content,
  );
}
