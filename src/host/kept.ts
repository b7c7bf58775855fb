/** Recordings are fetched ahead of their pages, so that nobody waits for the narrator. */
const kept = new Map<string, string>(); // '' while it is on its way
export const file = (recording: string): string => kept.get(recording) || `Content/audio/${recording}.mp3`;

export async function keep(recording?: string): Promise<void> {
  if (!recording || kept.has(recording)) return;
  kept.set(recording, '');
  const data = await fetch(file(recording)).then((answer) => (answer.ok ? answer.blob() : undefined)).catch(() => undefined);
  if (data) kept.set(recording, URL.createObjectURL(data));
  else kept.delete(recording);
}
