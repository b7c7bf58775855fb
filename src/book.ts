/** The pages of the book in their order. All that varies from page to page stands here. */
export interface Page {
  module: string;
  folder: string; // in Content/
  kind: 'title' | 'menu' | 'panel' | 'story';
  id: string; // of its composition
  pages: number; // story pages, one after the other
  sounds: readonly string[]; // played by name
  backgrounds: readonly string[]; // behind the stage; the first one is there from the start
  keepsShape: boolean; // the background is never stretched
  repeats?: true; // it goes on beside itself where the window is wide
  stage: readonly [width: number, height: number]; // in its own units

  // For the host:
  music?: string; // a file in the module's folder of Content/audio/: `ambient` goes on beneath the narrator, a tune comes after him
  rings?: string; // a bell, before he begins
  lull?: number; // seconds of silence at the end of his recording
  again?: true; // it can be played again: the child decides when to go on
  game?: true; // it wants to know which question it has reached
}

const full = [1024, 768] as const;
const lunch = 'BBA63ABCE25E43B4D8D2B074750EBEE4'; // the six pages at the lunch table share one composition

const story = (name: string, pages: number, id: string, { backgrounds = [], ...more }: Partial<Page> = {}): Page => {
  const module = `ModuleStory${name}`;
  return { module, folder: module, kind: 'story', id, pages, sounds: [], backgrounds: [`${module}Bg.jpg`, ...backgrounds], keepsShape: false, stage: full, ...more };
};
/** What the pages beside the story have in common. */
const beside = { pages: 1, sounds: [], keepsShape: true, stage: full } as const;

export const book: readonly Page[] = [
  { module: 'ModuleTitle', folder: 'ModuleTitle', kind: 'title', id: '956356A6E00C7C92728128F753DE627B', backgrounds: ['ModuleTitleBg.png'], ...beside, music: 'theme' },
  { module: 'ModuleHudMenu', folder: 'ModuleHud', kind: 'menu', id: 'DA9F42D86C5C392D248B15C109CD9F4C', backgrounds: [], ...beside, stage: [539, 768] },
  { module: 'ModuleHudInfo', folder: 'ModuleHud', kind: 'panel', id: 'D95B6F254836AB8EB85B600FF180A357', backgrounds: [], ...beside },

  story('1a', 2, 'F58C312941D6933ABE4F02C8EF8E91C2', { sounds: ['shipLandwav'], backgrounds: ['bgSky.jpg'] }),
  story('1b', 1, '0831B0A5C21FAE0008157CB56B774D26', { backgrounds: ['indoorBG.jpg'] }),
  story('1c', 1, '6C356C99EB7E55AB703348E09F32DA39', { music: 'Page0/ambient', lull: 14, rings: 'Page0/bell2' }),
  story('1d', 1, 'A58EE644BE444EBF0AD304A852CF5327', { sounds: ['hover1', 'speech1'] }),
  story('1e', 2, '1750A06DA77B08EE151D6601B490CC09', { sounds: ['speech1', 'speech2', 'speech3'] }),
  story('1f', 2, 'EA33D90888F9718A150C8CA49A305920'),
  story('2a', 2, 'C5D6E3D92AD0A5016E30D204845B1831', { sounds: ['pelkoJump1wav', 'diveIn1wav'], backgrounds: ['sandpit.jpg'] }),
  story('2b', 3, 'A09069EB969170C096E9E672A0D25AE6', { sounds: ['pelkoLaugh1', 'diveIn1', 'soundPelkoRocket', 'swipe'] }),
  story('2c', 1, '7C2065138C6409CD9DDE21A7A9552280', { game: true }),
  story('2d', 1, 'E3E506B39C658283F2F9BDC86940805E'),
  story('3a', 1, lunch),
  story('3a1', 1, lunch, { sounds: ['gasp', 'hover3wav', 'munching1', 'oh', 'speech1', 'speech11', 'speech2', 'speech3', 'wow'], music: 'Page0/ambient' }),
  story('3a2', 1, lunch, { sounds: ['hover3wav', 'oh', 'wow', 'gasp', 'munching1'] }),
  story('3a3', 1, lunch, { sounds: ['speech11'] }),
  story('3a4', 1, lunch),
  story('3a5', 1, lunch, { sounds: ['speech1', 'speech2', 'speech3'] }),
  story('3b', 1, 'F214DE17237334DF02FE768294221FE2', { sounds: ['song'], keepsShape: true, repeats: true, again: true }),
  story('3c', 1, 'AC21C55093D4764DD3C0B1FCD1F8BC45', { sounds: ['speech1', 'speech2', 'speech3', 'pelkoJump1', 'bling'] }),
  story('4a', 2, '2148009E8B5746222748AF98C1B692E6', { sounds: ['fanfare', 'speech1'], backgrounds: ['indoorBG.jpg'] }),
  story('4b', 1, 'E2EBF93E8F36E3315E54B5B13BCFB552', { sounds: ['angry', 'hornwav', 'pens', 'table'] }),
  story('4c', 1, '5B77EA3DF0506B06574A555E7626BB8A', { sounds: ['blocksFall', 'frustrated'] }),
  story('4d', 2, '07EEF04C01D51C61EBC82AB2601AAD6D', { sounds: ['spin', 'cymbal', 'crash2'] }),
  story('4e', 1, '47D9238CC28EBD83F3C692B47DC648D3', {
    sounds: ['instructor1', 'cs_pelko_breathein_1', 'cs_pelko_breatheout_1', 'instructor4', 'cs_pelko_breathein_2', 'cs_pelko_breatheout_2'],
    backgrounds: ['calmSpaceSky.jpg'], keepsShape: true, music: 'Page0/ambient',
  }),
  story('4f', 2, '4F5AE34777AC442F0409748ABF7C9D46', { music: 'Page1/bell2' }),
  story('4g', 2, '6EDE393D1FBBC30D6BE22077461E3885', { sounds: ['init', 'spaceShipUp'], backgrounds: ['AfternoonBG.jpg'], music: 'Page1/themeStripped' }),
];
