import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { MESSAGE_HEIGHT, StickyBottom } from '@/components/kv-mobile-components/modal/StickyBottom';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { TERMS_AND_CONDITIONS_URL } from '@/core/constants';
import { Button } from '@/design-system/button/Button';
import { leaveScreen } from '@/navigation/leaveScreen';
import type { RootRoutes } from '@/navigation/routes';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { Section } from '../../components/Section';
import { DetailsSection } from './DetailsSection';
import { GenericField } from './GenericField';
import { MainSection } from './MainSection';
import { getDynamicFields, getFormButtonState } from './reviewForm';
import { ReviewHeader } from './ReviewHeader';
import { SegmentedControlRow } from './SegmentedControl';
import { useSubmitReview } from './useSubmitReview';

export function SubmitReviewScreen({ route, navigation }: StackScreenProps<RootRoutes, 'SubmitReviewModal'>) {
  const { name, imageUrl, skuNumber, partNumber } = route.params.productInfo;
  const review = useSubmitReview(skuNumber, () => leaveScreen(navigation));
  const { values, errors, change, inputs } = review;
  const [panelHeight, setPanelHeight] = useState(0);

  return (
    <View style={styles.screen}>
      <ModalToolbar
        backIcon={KVIconList.closeAndroid}
        backButtonAccessibilityLabel="Close Modal"
        onBack={navigation.goBack}
      />
      <View style={styles.form}>
        <KeyboardAwareScrollView
          bottomOffset={panelHeight + MESSAGE_HEIGHT}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: panelHeight }}
        >
          <ReviewHeader productName={name} partNumber={partNumber} productUrl={imageUrl} />
          <MainSection
            rating={values.rating}
            setRating={(rating) => change({ rating })}
            title={values.title}
            setTitle={(title) => change({ title })}
            titleError={errors.title}
            titleInput={inputs.title}
            description={values.description}
            setDescription={(description) => change({ description })}
            descriptionError={errors.description}
            descriptionInput={inputs.description}
            photos={values.photos}
            onAddPhoto={review.addPhoto}
            onRemovePhoto={review.removePhoto}
          />
          <Section>
            <SegmentedControlRow
              title={'Would you recommend \nthis product to a friend?'}
              selected={values.isRecommended}
              onSelection={(isRecommended) => change({ isRecommended })}
            />
          </Section>
          <DetailsSection
            name={values.name}
            setName={(firstName) => change({ name: firstName })}
            nameError={errors.name}
            nameInput={inputs.name}
            email={values.email}
            setEmail={(email) => change({ email })}
            emailError={errors.email}
            emailInput={inputs.email}
            termsAndConditions={values.agreedConditions}
            setTermsAndConditions={(agreedConditions) => change({ agreedConditions })}
            openTermsConditions={() => openInAppBrowser({ url: TERMS_AND_CONDITIONS_URL, navigation })}
            termsConditionsError={errors.agreedConditions}
          >
            {getDynamicFields(review.form).map((field) => (
              <GenericField
                key={field.id}
                field={field}
                value={String(values[field.id])}
                onChangeValue={(value) => change({ [field.id]: value })}
              />
            ))}
          </DetailsSection>
        </KeyboardAwareScrollView>
        <StickyBottom wrapperOnLayout={({ nativeEvent }) => setPanelHeight(nativeEvent.layout.height)}>
          <Button
            size="large"
            loading={review.isSubmitting}
            disabled={!getFormButtonState(values)}
            onPress={review.submit}
          >
            SUBMIT REVIEW
          </Button>
        </StickyBottom>
        <Loading isLoading={review.isLoading} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  form: { flex: 1 },
});
