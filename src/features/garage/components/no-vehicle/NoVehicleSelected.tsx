/*
 * Fills the place of an empty garage with the animated header, a message for the visitor and a
 * button to add a vehicle. useGarageSignIn supplies the ways to sign in, and its isStreamlined
 * flag decides between one combined entry and separate ones for signing in and creating an
 * account. The same component serves inside and outside the change-vehicle sheet.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';
import type { ChangeVehicleSheet } from '../change-vehicle-sheet/ChangeVehicleSheetContext';
import { useAddVehicle } from '../useAddVehicle';
import { useGarageSignIn } from '../useGarageSignIn';
import { NoVehicleSelectedHeader } from './NoVehicleSelectedHeader';
import { UserMessage } from './UserMessage';

interface NoVehicleSelectedProps {
  /** Only set inside the change-vehicle sheet. */
  toggleVehicleBottomSheet?: ChangeVehicleSheet['toggleVehicleSheet'];
}

/** Shown instead of an empty garage. */
export function NoVehicleSelected({ toggleVehicleBottomSheet }: NoVehicleSelectedProps) {
  const visitor = useAppSelector(visitorSelector);
  // Outside the sheet the toggle is undefined, and useAddVehicle is called without one, as in
  // useChooseVehicle.
  const addVehicle = useAddVehicle(toggleVehicleBottomSheet);
  // In the streamlined case the message leads to signInOrCreate, which also covers new accounts,
  // so the separate "Create One" bar is left out. Otherwise the message leads to signIn, and a
  // guest gets the bar for signUp.
  const { isStreamlined, signInOrCreate, signIn, signUp } = useGarageSignIn('No Vehicle Screen');
  return (
    <View style={styles.root}>
      <View style={styles.content}>
        <NoVehicleSelectedHeader
          style={styles.header}
          description={<UserMessage visitor={visitor} onPress={isStreamlined ? signInOrCreate : signIn} />}
        />
        <Button
          size="large"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={() => void addVehicle()}
        >
          ADD VEHICLE
        </Button>
      </View>
      {visitor === 'guest' && !isStreamlined && (
        <TouchableOpacity style={styles.create} onPress={signUp} accessibilityRole="button">
          <Body style={styles.createText}>
            {"Don't have an account? "}
            <Body bold color={colors.orange2}>
              Create One
            </Body>
          </Body>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The content grows to take the free height and centres itself in it, which pushes the bar for
 * creating an account to the bottom.
 */
const styles = StyleSheet.create({
  root: { flexGrow: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'center' },
  header: { marginBottom: 44 },
  button: { marginHorizontal: 32, marginBottom: 16 },
  buttonText: { fontSize: 16 },
  create: { paddingVertical: 22, backgroundColor: colors.gray1 },
  createText: { textAlign: 'center' },
});
