import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { setAnalyticsError } from '@/analytics/reporting/screenState';
import { reportServiceCall } from '@/analytics/reporting/serviceCalls';
import { stayBusy, useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { YMME_ERROR_DATA_FETCH, YMME_ERROR_SAVE_VEHICLE } from '@/core/constants';
import { addError, clearScreenFromErrors } from '@/core/store/errors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/store';
import type { InnerScreenProps } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';
import { addVehicleToAccount, getSectionDataList, type YmmeStep } from '../../api/identificationApi';
import { saveYmmeVehicle } from '../../state/saveYmmeVehicle';
import { enterPicker, useFinishPicking } from '../../state/useFinishPicking';
import type { YmmeSection } from '../../state/ymmeRecords';
import { FETCH_FAILED, SAVE_FAILED, trackYmmeFailure } from '../../state/ymmeReports';
import type { YMMERoutes, YmmeNavigation } from '../../state/ymmeRoutes';
import { addChoice, prepareSectionData } from './ymmeChoices';

export type YmmeStepProps = InnerScreenProps<YMMERoutes>;

export const ERRORS_HANDLED_BY_YMME_SCREEN: string[] = [YMME_ERROR_DATA_FETCH, YMME_ERROR_SAVE_VEHICLE];

export const getErrors = (state: Pick<RootState, 'errors'>) => state.errors;

const nextSteps: Record<YmmeStep, Exclude<YmmeStep, 'Year'> | undefined> = {
  Year: 'Make',
  Make: 'Model',
  Model: 'Engine',
  Engine: undefined,
};

/** The choices of one step of the older picker, and the actions for them. */
export function useYmmeStep({ navigation, route: { params } }: YmmeStepProps) {
  const { ymmeSection: step, ymmeNavigationSection, analyticsScreen } = params;
  const { ymmeNavigation: chosen } = ymmeNavigationSection;
  const dispatch = useAppDispatch();
  const [groups, setGroups] = useState<YmmeSection[]>([]);
  const [attempt, setAttempt] = useState(1);
  const [runOne, isSaving] = useOneAtATime();
  const finish = useFinishPicking(navigation);
  const allErrors = useAppSelector(getErrors);
  const errors = useMemo(
    () => allErrors.filter(({ id }) => ERRORS_HANDLED_BY_YMME_SCREEN.includes(id)),
    [allErrors],
  );

  const save = (choices: YmmeNavigation) =>
    runOne(async () => {
      try {
        const add = () => addVehicleToAccount(choices.engineId ?? '');
        const garage = await saveYmmeVehicle({ choices, add, openedFrom: analyticsScreen });
        const { year, make, model, engine } = choices;
        // If another screen covers this one, it stays open and must accept presses again.
        const isClosing = navigation.isFocused();
        finish(garage, [year, make, model, engine].join(' '));
        return isClosing && stayBusy();
      } catch {
        showAlert('Kestrova', 'Something went wrong, please try again later');
        // All open steps show these errors, so none is added once the picker is covered.
        if (navigation.isFocused()) dispatch(addError({ id: YMME_ERROR_SAVE_VEHICLE, message: SAVE_FAILED }));
        return trackYmmeFailure(SAVE_FAILED);
      }
    });

  const choose = (choice: YmmeNavigation) => {
    const choices = addChoice(chosen, choice);
    const next = nextSteps[step];
    if (!next) {
      void save(choices);
      return;
    }
    navigation.push(`YMME${next}`, {
      ymmeSection: next,
      ymmeNavigationSection: { ymmeNavigation: choices },
      analyticsScreen,
    });
  };

  const show = useEffectEvent((list: YmmeSection[]) => {
    setGroups(list);
    const [engine, ...others] = list.flatMap(({ data }) => data);
    if (step === 'Engine' && engine && others.length === 0) choose(prepareSectionData(step, engine));
  });
  useEffect(() => {
    let isOpen = true;
    reportServiceCall(`ymme_${step.toLowerCase()}`, () => getSectionDataList(step, chosen)).then(
      // After going back, the only engine must not be chosen automatically.
      (list) => isOpen && show(list),
      () => {
        trackYmmeFailure(FETCH_FAILED);
        setAnalyticsError(FETCH_FAILED);
        if (isOpen) dispatch(addError({ id: YMME_ERROR_DATA_FETCH, message: FETCH_FAILED }));
      },
    );
    return () => {
      isOpen = false;
      dispatch(clearScreenFromErrors(ERRORS_HANDLED_BY_YMME_SCREEN));
    };
  }, [dispatch, step, chosen, attempt]);
  useEffect(() => {
    if (step === 'Year') enterPicker();
  }, [step]);

  return {
    step,
    groups,
    errors,
    hasFailed: groups.length === 0 && errors.some(({ id }) => id === YMME_ERROR_DATA_FETCH),
    refresh: () => setAttempt(attempt + 1),
    isSaving,
    choose,
  };
}
