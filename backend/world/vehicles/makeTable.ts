export type Drive = 'FWD' | 'RWD' | 'AWD' | '4WD';

/** The vehicles of a make in short form. */
export interface MakeTable {
  id: number;
  /** The first three characters of the make's VINs: one for cars and one for all other vehicles, or one for both. */
  vinStarts: string;
  /** For all models without a drive of their own. */
  drive?: Drive;
  /**
   * A line for each generation of a model: name, body, years, sub-models, engines and, if needed, the drive.
   * "FLHX = Street Glide" is the model's name and the name for customers. A star marks popular models.
   * New models must be added at the end, because the position determines the id.
   */
  models: string;
}

/** The default drive for each body. */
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
  /** The name for customers, if it differs. */
  displayName?: string;
  popular: boolean;
}

/** The years in which a model didn't change. Most parts are made for one generation. */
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
