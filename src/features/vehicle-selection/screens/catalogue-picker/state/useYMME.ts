import type { StackScreenProps } from '@react-navigation/stack';
import { useCallback, useEffect, useReducer, useState } from 'react';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import type { RootRoutes } from '@/navigation/routes';
import { addVehicleToAccount } from '../../../api/catalogueApi';
import { saveYmmeVehicle } from '../../../state/saveYmmeVehicle';
import { enterPicker, useFinishPicking } from '../../../state/useFinishPicking';
import { YMME_ACES_CONSTANTS, type YmmeModel } from '../../../state/ymmeRecords';
import { SAVE_FAILED, trackYmmeFailure } from '../../../state/ymmeReports';
import { isBacktracking, type SectionTitle } from './sections';
import { useYMMEConfig } from './useYMMEConfig';
import { useYmmeSectionData } from './useYmmeSectionData';
import { prepareDisplayNameFromYMMEModel } from './ymmeChoices';
import { initialYmmeState, type YmmeAction, ymmeReducer } from './ymmeReducer';

function usePreviousSection(section: SectionTitle) {
  const [visited, setVisited] = useState<{ now: SectionTitle; before?: SectionTitle }>({ now: section });
  if (visited.now === section) return visited.before;
  setVisited({ now: section, before: visited.now });
  return visited.now;
}

/** The state and the actions of the newer picker. */
export function useYMME({ navigation }: Pick<StackScreenProps<RootRoutes, 'YMMEAcesModal'>, 'navigation'>) {
  const [{ currentSection, model }, dispatch] = useReducer(ymmeReducer, initialYmmeState);
  const [vehicleType, setVehicleType] = useState<string>(YMME_ACES_CONSTANTS.DEFAULT_VEHICLE_TYPE);
  const { showSubmodel } = useYMMEConfig({ vehicleType });
  const previousSection = usePreviousSection(currentSection);
  const finish = useFinishPicking(navigation);
  useEffect(enterPicker, []);

  const setModel = useCallback(
    (choice: YmmeModel, afterwards?: () => void) => {
      const type = `change_${currentSection.toLowerCase()}`;
      dispatch({ type, payload: { showSubmodel, model: choice } } as YmmeAction);
      afterwards?.();
    },
    [currentSection, showSubmodel],
  );
  const setCurrentSection = useCallback((section: SectionTitle) => {
    dispatch({ type: 'change_section', payload: { currentSection: section } });
  }, []);

  const { year, make, makeId, model: modelName, modelId, subModelId } = model;
  const { data, isFetching, error, refetch } = useYmmeSectionData({
    section: currentSection,
    vehicleType,
    // Doesn't skip a section that the customer has just returned to.
    onAutoSelect: (choice = model) => {
      if (!isBacktracking(currentSection, previousSection)) setModel(choice);
    },
    year,
    make,
    makeId,
    model: modelName,
    modelId,
    subModelId,
  });

  const save = useMutation(
    async () => {
      // The picker can still be pressed while it closes.
      if (!navigation.isFocused()) return;
      const add = () => addVehicleToAccount({ ymmeModel: model, vehicleType });
      finish(await saveYmmeVehicle({ choices: model, add }), prepareDisplayNameFromYMMEModel(model));
    },
    { onError: () => trackYmmeFailure(SAVE_FAILED) },
  );

  return {
    currentSection,
    currentYmmeModel: model,
    vehicleType,
    data,
    isFetching,
    sectionDataError: error,
    refetchSectionData: refetch,
    setModel,
    setCurrentSection,
    setVehicleType,
    saveNewYmme: save.mutate,
    savingNewYmme: save.isLoading,
    addVehicleError: save.error,
    resetAddVehicleError: save.reset,
  };
}
