import type { YmmeModel } from '../../../state/ymmeRecords';
import type { SectionTitle } from './sections';

export interface YmmeState {
  currentSection: SectionTitle;
  model: YmmeModel;
}

type Change<Type extends string, Payload> = { type: Type; payload: Payload };

export type YmmeAction =
  | Change<`change_${'year' | 'make' | 'submodel' | 'engine'}`, { model: YmmeModel }>
  | Change<'change_model', { model: YmmeModel; showSubmodel: boolean }>
  | Change<'change_section', { currentSection: SectionTitle }>;

export const initialYmmeState: YmmeState = { currentSection: 'Year', model: {} };

/** A choice clears the later ones, because they may not fit any more. Going back clears nothing. */
export function ymmeReducer(state: YmmeState, action: YmmeAction): YmmeState {
  const { year, make, makeId } = state.model;
  switch (action.type) {
    case 'change_year':
      return { currentSection: 'Make', model: { year: action.payload.model.year } };
    case 'change_make': {
      const chosen = action.payload.model;
      return { currentSection: 'Model', model: { year, make: chosen.make, makeId: chosen.makeId } };
    }
    case 'change_model': {
      const { showSubmodel, model: chosen } = action.payload;
      const { model, modelId, vehicleTypeId } = chosen;
      return {
        currentSection: showSubmodel ? 'SubModel' : 'Engine',
        model: { year, make, makeId, model, modelId, vehicleTypeId },
      };
    }
    case 'change_submodel': {
      const { subModel, subModelId, vehicleTypeId } = action.payload.model;
      const { model, modelId } = state.model;
      const isOther = subModelId !== state.model.subModelId;
      return {
        currentSection: 'Engine',
        model: {
          ...(isOther ? { year, make, makeId, model, modelId } : state.model),
          subModel,
          subModelId,
          vehicleTypeId,
        },
      };
    }
    case 'change_engine':
      return { currentSection: 'Engine', model: { ...state.model, ...action.payload.model } };
    case 'change_section':
      return { ...state, currentSection: action.payload.currentSection };
    default:
      return state;
  }
}
