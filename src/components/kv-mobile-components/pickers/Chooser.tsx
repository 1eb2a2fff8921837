import { Picker, type PickerProps } from './Picker';
import { PopupMenu } from './PopupMenu';

interface ChooserItem<Value = unknown> {
  label: string;
  /** Used only by the caller. */
  value?: Value;
  /** Shown in the field instead of the label. */
  valueToDisplay?: string;
  /** Shown in the field, but not selectable in the menu. */
  placeholder?: boolean;
}

type ChooserProps = Omit<PickerProps, 'render' | 'shouldOnlyShowPicker' | 'value'> & {
  items: ChooserItem[];
  unselectedText?: string;
  /** Called with the index of the selected item. */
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
