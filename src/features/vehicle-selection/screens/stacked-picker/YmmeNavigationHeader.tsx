import type { StackHeaderProps } from '@react-navigation/stack';
import { getHeaderIcon } from '../../components/picker/getHeaderIcon';
import { PickerHeader } from '../../components/picker/PickerHeader';
import type { YmmeStepParams } from '../../state/ymmeRoutes';
import { prepareHeaderSubtitle } from './ymmeChoices';
import { YmmeSectionBar } from './YmmeSectionBar';

/** In the bar of steps, only the previous ones can be pressed. */
export function YmmeNavigationHeader({ navigation, route }: Pick<StackHeaderProps, 'navigation' | 'route'>) {
  const params = route.params as YmmeStepParams;
  const { routes } = navigation.getState();
  const position = routes.findIndex(({ key }) => key === route.key);

  const goBackTo = (step: string) => {
    const target = routes.findIndex(({ name }) => name === `YMME${step}`);
    if (target >= 0 && target < position) navigation.pop(position - target);
  };

  return (
    <PickerHeader
      section={params.ymmeSection}
      subtitle={prepareHeaderSubtitle(params)}
      backButton={getHeaderIcon(position === 0, navigation.goBack, route.name)}
    >
      <YmmeSectionBar activeSection={params.ymmeSection} onSectionPress={goBackTo} />
    </PickerHeader>
  );
}
