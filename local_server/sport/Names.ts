/*
 * Builds made-up names by walking two word lists in step and joining one word from each. A running
 * count per kind of name picks the next pair, so names depend only on how many were asked for
 * before, and the order of calls decides who gets which name.
 */
import type { Sport } from './sports';

const words = (list: string) => list.split(', ');

/** Each mascot has a crest file of the same name. */
const mascots = words(
  'Comets, Kings, Bolts, Stars, Wolves, Pilots, Knights, Mustangs, Aces, Lotus, Pioneers, Racers, Gears, Darts, Scouts, Legends',
);
/**
 * The 37 cities and 16 mascots share no factor, which gives 592 different teams. Adding or
 * removing a word can break this: with 32 cities, only 32 pairs would ever appear.
 */
const cities = words(
  'Riverside, Harbor, Valley, Northside, Summit, Lakeshore, Redwood, Bayview, Ironton, Prairie, Canyon, Seaside, ' +
    'Oakridge, Granite, Mesa, Eastport, Highland, Delta, Maple, Sunset, Fairview, Glacier, Copper, Westfield, Island, ' +
    'Cedar, Capital, Foxhill, Silverton, Midtown, Pinecrest, Southgate, Dunmore, Clearlake, Ashford, Stonebay, Elmwood',
);
const firstNames = words(
  'Marcus, Dario, Teo, Jalen, Ivo, Niko, Amara, Soren, Luca, Mateo, Elias, Kofi, Rhea, Anton, Caleb, Ravi, Noor, Emil, Tomas, Wes, Idris, Lena, Owen',
);
const lastNames = words(
  'Vale, Quill, Hartwell, Okoro, Brandt, Salas, Thorne, Marsh, Kessel, Dunmore, Ferro, Lindqvist, Abara, Crane, Voss, ' +
    'Pell, Ashby, Moreau, Tanaka, Redding, Stroud, Ibarra, Novak, Wilder, Greer',
);
const coats = words('Midnight, Golden, Silver, Wild, Lucky, Velvet, Royal');
const horses = words('Arrow, Whisper, Thunder, Dancer, Ember, Promise, Breeze, Harbor');

export interface Side {
  readonly name: string;
  readonly shortName: string;
  /** The path of its crest; only teams have one. */
  readonly crest?: string;
}

const halves = { teams: [cities, mascots], people: [firstNames, lastNames], horses: [coats, horses] } as const;

/**
 * Invented names, independent of the seed. The lengths of the paired lists are coprime, so every combination is used
 * once before any repeats.
 */
export class Names {
  /**
   * The next index for each kind. `people` and `players` draw on the same lists but count
   * separately, so a competitor and a player can have the same name.
   */
  private readonly given;

  constructor(first = 0) {
    this.given = { teams: first, people: first, horses: first, players: first };
  }

  side(kind: Sport['sides']): Side {
    const [first, second] = pairing(halves[kind], this.given[kind]++);
    const name = `${first} ${second}`;
    return { name, shortName: second, crest: kind === 'teams' ? `/crests/${second.toLowerCase()}.webp` : undefined };
  }

  player(): string {
    return pairing(halves.people, this.given.players++).join(' ');
  }
}

/**
 * Both indexes wrap around on their own. Index 0 gives Riverside Comets; index 16 gives Highland
 * Comets, because the mascots start again while the cities run on.
 */
const pairing = ([first, second]: readonly [string[], string[]], index: number) =>
  [first[index % first.length]!, second[index % second.length]!] as const;
