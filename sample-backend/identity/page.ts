/*
 * Wraps a title and a piece of HTML in one complete page with inline styles, its colours taken
 * from the shared palette, and offers the escaping that such content needs. Both arguments of page
 * go in exactly as given, so a caller has to run text that comes from a request through escapeHtml
 * before it builds the content.
 */
import { COLORS } from '@/ui-assets/colors';

/** A small page of the portal's web site. */
export function page(title: string, content: string) {
  return `<!doctype html>
<html lang="da">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title} | Kalvora</title>
<style>
  body { margin: 0; padding: 48px 24px; background: ${COLORS.bg.page}; color: ${COLORS.content.primary}; font: 16px/24px Inter, system-ui, sans-serif }
  main { max-width: 400px; margin: auto; padding: 32px 24px; border-radius: 8px; background: ${COLORS.white} }
  h1 { margin: 0 0 16px; font-size: 24px; line-height: 32px }
  p { margin: 0 }
  p + p { margin-top: 16px }
  label { display: block; margin-top: 16px; font-weight: 600 }
  input { box-sizing: border-box; width: 100%; height: 48px; margin-top: 4px; padding: 0 12px; border: 1px solid ${COLORS.border.subtle}; border-radius: 4px; font: inherit }
  button { width: 100%; height: 48px; border: 0; border-radius: 4px; background: ${COLORS.bg.btn}; color: ${COLORS.white}; font: inherit; font-weight: 600 }
  [role=alert] { min-height: 24px; margin: 8px 0; color: ${COLORS.red.primary} }
</style>
<main>
<h1>${title}</h1>
${content}
</main>
</html>
`;
}

export function escapeHtml(text: string) {
  // Uses numeric references, so a double quote, character 34, becomes &#34;. Quotes are covered as
  // well because callers also put the result inside quoted attribute values.
  return text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);
}
