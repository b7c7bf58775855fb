/** What the host tells a page: the query of its address. */

/** The query as a table. Nothing is decoded; of a key that comes twice, the later one holds. */
export function getUrlVars(url?: string): Record<string, string | undefined> {
  const address = url || window.location.href, table: Record<string, string | undefined> = Object.create(null);
  for (const piece of address.slice(address.indexOf('?') + 1).split('&')) {
    const [key = '', value] = piece.split('=');
    table[key] = value;
  }
  return table;
}
