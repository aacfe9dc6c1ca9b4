import { CommonActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CloseButton } from '../components/buttons/CloseButton';
import { CustomButtonDarvo } from '../components/buttons/CustomButtonDarvo';
import type { VariantButtonProps } from '../components/buttons/VariantButton';
import { FormScroll } from '../components/fields/FormScroll';
import type { Marks } from '../components/fields/useMissing';
import { CustomHeader } from '../components/headers/CustomHeader';
import { strings } from '../core/localisation/Localization';
import { defultStyles } from '../core/theme/Theme';

interface AdFormPageProps {
  /** What `useMissing` says. */
  marks?: Marks;
  /** Stands beside the way out. */
  beside?: ReactNode;
  /** The button that leads on. */
  next: Pick<VariantButtonProps, 'title' | 'loading' | 'onPress'>;
  /** No button leads back. */
  isFirst?: boolean;
  children: ReactNode;
}

/** A step of posting an ad, with the ways on, back and out of all steps. */
export function AdFormPage({ marks, beside, next, isFirst, children }: AdFormPageProps) {
  const navigation = useNavigation();
  const around = navigation.getParent();
  const closeSteps = () =>
    // Named, so that a step which asks about it first can send it on.
    around?.dispatch({ ...CommonActions.goBack(), target: around.getState().key });

  return (
    <View style={defultStyles.containerNew}>
      <FormScroll marks={marks} contentContainerStyle={styles.page}>
        <CustomHeader />
        <View style={styles.top}>
          <CloseButton onPress={closeSteps} />
          {beside}
        </View>
        {children}
        <CustomButtonDarvo {...next} />
        {!isFirst && (
          <CustomButtonDarvo
            opionalButton
            title={strings('Go to previous step')}
            onPress={navigation.goBack}
          />
        )}
      </FormScroll>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 20, paddingBottom: 32 },
  top: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
  },
});
