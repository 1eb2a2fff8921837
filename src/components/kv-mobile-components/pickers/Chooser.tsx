import { Picker, type PickerProps } from './Picker';
import { PopupMenu } from './PopupMenu';

interface ChooserItem<Value = unknown> {
  label: string;
  /** Means something to the owner alone. */
  value?: Value;
  /** Shown in the field in place of the label. */
  valueToDisplay?: string;
  /** Can be shown in the field, not chosen from the menu. */
  placeholder?: boolean;
}

type ChooserProps = Omit<PickerProps, 'render' | 'shouldOnlyShowPicker' | 'value'> & {
  items: ChooserItem[];
  unselectedText?: string;
  /** Told the place in `items` of the one that was chosen. */
  onDone?: (index: number) => void;
};

export function Chooser({ items, index = -1, unselectedText = '', onDone, ...picker }: ChooserProps) {
  const chosen = items[index];
  const labels = items.filter((item) => !item.placeholder).map((item) => item.label);
  return (
    <Picker
      {...picker}
      index={index}
      value={chosen?.valueToDisplay || chosen?.label || unselectedText}
      render={({ togglePicker, ref }) => (
        <PopupMenu
          anchor={ref}
          labels={labels}
          chosen={chosen?.label}
          onChoose={(position) => {
            onDone?.(items.findIndex((item) => item.label === labels[position]));
            togglePicker(false);
          }}
          onDismiss={() => togglePicker(false)}
        />
      )}
    />
  );
}
