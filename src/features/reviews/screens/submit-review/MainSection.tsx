import { type RefObject, useId, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { describeByHint } from '@/components/kv-mobile-components/text-field/FieldHint';
import FloatingLabelTextField from '@/components/kv-mobile-components/text-field/FloatingLabelTextField';
import { Caption } from '@/components/kv-mobile-components/typography';
import {
  descriptionValidation,
  titleValidation,
} from '@/components/kv-mobile-components/utilities/validators';
import { Button } from '@/design-system/button/Button';
import { showAlert } from '@/platform/alert';
import { useValueAfterPress } from '@/platform/press';
import { announce, keepFocus } from '@/platform/screen-reader';
import { ImageCollection, MAX_PHOTOS } from './ImageCollection';
import { chooseFromLibraryMenuOption, MainSectionMenu, takePhotoMenuOption } from './MainSectionMenu';
import { RatingBar } from './RatingBar';
import { useAddPhoto } from './useAddPhoto';

type Input = RefObject<TextInput | null>;

interface MainSectionProps {
  rating: number | null;
  setRating: (rating: number) => void;
  title: string;
  setTitle: (title: string) => void;
  titleError?: string;
  titleInput: Input;
  description: string;
  setDescription: (description: string) => void;
  descriptionError?: string;
  descriptionInput: Input;
  photos: readonly string[];
  onAddPhoto: (url: string) => void;
  onRemovePhoto: (url: string) => void;
}

type PhotosProps = Pick<MainSectionProps, 'photos' | 'onAddPhoto' | 'onRemovePhoto'>;

function Photos({ photos, onAddPhoto, onRemovePhoto }: PhotosProps) {
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const { isBusy, chooseFromLibrary, takePhoto } = useAddPhoto((url) => {
    onAddPhoto(url);
    announce('Photo added');
  });

  const handleChoice = (option?: string) => {
    setIsMenuOpen(false);
    if (option === chooseFromLibraryMenuOption) chooseFromLibrary();
    else if (option === takePhotoMenuOption) takePhoto();
  };

  const confirmRemoval = (url: string) => {
    const restoreFocus = keepFocus();
    const remove = () => {
      onRemovePhoto(url);
      announce('Photo deleted');
      restoreFocus();
    };
    showAlert('Kestrova', 'Are you sure, you want to delete this image ?', [
      { text: 'Yes', style: 'destructive', onPress: remove },
      { text: 'No' },
    ]);
  };

  return (
    <View style={styles.photos}>
      <Button
        variant="secondary"
        loading={isBusy}
        disabled={photos.length >= MAX_PHOTOS}
        // Not disabled while it is busy, because the keyboard focus would be lost.
        onPress={() => !isBusy && setIsMenuOpen(true)}
        style={styles.button}
        attributes={{ testID: 'add-photo-button' }}
      >
        Add Photos
      </Button>
      <ImageCollection photos={photos} onPhotoPress={confirmRemoval} />
      {isMenuOpen && (
        <MainSectionMenu onMenuOptionChoose={handleChoice} onRequestClose={() => setIsMenuOpen(false)} />
      )}
    </View>
  );
}

/** The rating, the title, the description and the photos. */
export function MainSection({
  rating,
  setRating,
  title,
  setTitle,
  titleError,
  titleInput,
  description,
  setDescription,
  descriptionError,
  descriptionInput,
  ...photos
}: MainSectionProps) {
  const [ownError, setOwnError] = useState('');
  const error = useValueAfterPress(descriptionError || ownError);
  const errorId = useId();
  return (
    <>
      <RatingBar rating={rating} onPress={setRating} />
      <View style={styles.fields}>
        <FloatingLabelTextField
          label="Review Title "
          showRequiredMark
          accessibilityLabel="Review Title"
          value={title}
          onChangeText={setTitle}
          maxLength={50}
          validation={titleValidation}
          errorMessage={titleError}
          textInputRef={titleInput}
          testID="title-field"
        />
        <View style={[styles.frame, !!error && styles.wrong]}>
          <FloatingLabelTextField
            label="Review Description "
            showRequiredMark
            accessibilityLabel="Review Description"
            multiline
            value={description}
            onChangeText={(text) => {
              setDescription(text);
              setOwnError('');
            }}
            onBlur={() => setOwnError(descriptionValidation(description))}
            textInputRef={descriptionInput}
            textInputContainerStyle={styles.description}
            textInputStyle={styles.text}
            testID="description-field"
            {...describeByHint(errorId, error, true)}
          />
          <Photos {...photos} />
        </View>
        {!!error && (
          <Caption
            id={errorId}
            role="alert"
            color={colors.stateRed}
            testID="description-error"
            style={styles.error}
          >
            {error}
          </Caption>
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 16, paddingHorizontal: 16, paddingBottom: 8 },
  frame: { borderWidth: 1, borderRadius: 4, borderColor: colors.gray9 },
  wrong: { borderColor: colors.stateRed },
  description: { height: 144, borderWidth: 0 },
  text: { paddingTop: 28, paddingBottom: 8, textAlignVertical: 'top' },
  error: { marginTop: -12, marginLeft: 16 },
  photos: { gap: 12, padding: 16, borderTopWidth: 1, borderTopColor: colors.gray2 },
  button: { alignSelf: 'flex-start', minHeight: 44 },
});
