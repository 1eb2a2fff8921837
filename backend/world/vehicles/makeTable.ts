export type Drive = 'FWD' | 'RWD' | 'AWD' | '4WD';

/** How a make's vehicles are written down. */
export interface MakeTable {
  id: number;
  /** The first three characters of its VINs: for cars, and for everything else. */
  vinStarts: string;
  /** Of all models that don't say otherwise. */
  drive?: Drive;
  /**
   * A line for each generation of a model: name, body, years, sub-models, engines and, where it needs one, the drive.
   * "FLHX = Street Glide" is sold under the second name; a star marks the popular ones.
   * New models go to the end, because their place gives them their id.
   */
  models: string;
}

/** Which wheels are driven where the table says nothing. */
const usualDrives = {
  compact: 'FWD',
  midsize: 'FWD',
  'full size': 'FWD',
  sports: 'RWD',
  'small SUV': 'FWD',
  SUV: 'FWD',
  pickup: 'RWD',
  'big pickup': 'RWD',
  van: 'FWD',
  motorcycle: 'RWD',
  ATV: '4WD',
  watercraft: 'RWD',
  motorhome: 'RWD',
} satisfies Record<string, Drive>;

export type Body = keyof typeof usualDrives;
export const bodies = Object.keys(usualDrives) as Body[];

export interface Make {
  makeId: number;
  name: string;
  vinStarts: string;
}

export interface Model {
  modelId: number;
  make: Make;
  name: string;
  /** The name that it is sold under, where that is another one. */
  displayName?: string;
  popular: boolean;
}

/** The years in which a model stayed the same but for its engines. Most parts are made for one of these. */
export interface Generation {
  model: Model;
  body: Body;
  drive: Drive;
  from: number;
  to: number;
  subModels: string[];
  engines: string[];
}

const list = (text = '') => (text ? text.split(', ') : []);

export const readMakeTable = (name: string, table: MakeTable): Generation[] => {
  const make: Make = { makeId: table.id, name, vinStarts: table.vinStarts };
  const models = new Map<string, Model>();
  return table.models
    .trim()
    .split('\n')
    .map((line) => {
      const [title, body, years, subModels, engines, drive] = line.split('|').map((cell) => cell.trim());
      const [, modelName, displayName, star] = /^(.+?)(?: = (.+?))?(\*?)$/.exec(title!)!;
      const model = models.get(modelName!) ?? {
        modelId: table.id * 100 + models.size + 1,
        make,
        name: modelName!,
        displayName,
        popular: star === '*',
      };
      models.set(modelName!, model);
      const [from, to] = years!.split('-').map(Number);
      return {
        model,
        body: body as Body,
        drive: (drive as Drive) ?? table.drive ?? usualDrives[body as Body],
        from: from!,
        to: to!,
        subModels: list(subModels),
        engines: list(engines),
      };
    });
};
