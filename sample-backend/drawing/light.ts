/** What the weather and the time of day do to every colour. */
export type Light = { sky: readonly string[]; hill: string; grass: string; isDusk: boolean; shade: string };

/**
 * drawOutside picks one entry for a picture and hands it to each step, so that sky, hills and
 * grass agree. Only the last entry has isDusk, which sets the sun low and gives trees, hedges and
 * paving a negative amount for tone.
 */
export const LIGHTS: readonly Light[] = [
  {
    sky: ['#6fb1de', '#b9dcef', '#eef6f3'],
    hill: '#9fc2a5',
    grass: '#86b56b',
    isDusk: false,
    shade: '#2c4a3a',
  },
  {
    sky: ['#8ec5ea', '#d4e9f2', '#fbf3e2'],
    hill: '#a9c7a0',
    grass: '#98bd6c',
    isDusk: false,
    shade: '#38503a',
  },
  {
    sky: ['#f3b27a', '#f8d3a0', '#fdeccb'],
    hill: '#b0ab82',
    grass: '#a3a85c',
    isDusk: false,
    shade: '#5a4b30',
  },
  {
    sky: ['#a9bccb', '#cdd8df', '#eaeeee'],
    hill: '#93a99c',
    grass: '#7f9f70',
    isDusk: false,
    shade: '#33463f',
  },
  {
    sky: ['#2f3f6b', '#7a6a93', '#f0a987'],
    hill: '#55617a',
    grass: '#56704f',
    isDusk: true,
    shade: '#1c2536',
  },
];
