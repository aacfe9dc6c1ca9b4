/*
 * Leads through two steps within one component. The language stays in local state until the end,
 * while a tapped country goes to `chooseCountry` at once. `goOn` turns from the first step to the
 * second, and there hands the language to `changeLanguage`. Until then i18n still has its old
 * language, which is why the translated texts name theirs with `lng` and the page sets its own
 * direction.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useChosenCountry } from '../auth/useChosenCountry';
import { Logo } from '../components/Logo';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { after, DOUBLE_TAP } from '../core/after';
import { useCountry } from '../core/AppSettings';
import { changeLanguage } from '../core/localisation/language';
import { i18n, type Language } from '../core/localisation/Localization';
import { ApiClient } from '../core/requests/ApiClient';
import { useAnswerOfAny } from '../core/requests/useAnswer';
import { useBusy } from '../core/requests/useBusy';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors } from '../core/theme/Theme';
import { UAE } from '../core/UAE';
import { getCountries } from '../location/locationRequests';
import { chooseCountry } from '../location/servedPlace';
import { ButtonRegular } from './ButtonRegular';

/** A first start asks for the language, then for the country, and restarts the app in both. */
export function AppIntro() {
  // It only moves forward: nothing here sets it back to the language.
  const [step, setStep] = useState<'language' | 'country'>('language');
  // Any current language other than Arabic starts with English marked.
  const [language, setLanguage] = useState<Language>(i18n.language === 'ar' ? 'ar' : 'en');
  // It stands outside the steps, so the answer and its loading state belong to the whole intro and
  // not to the second step alone.
  const countries = useAnswerOfAny(getCountries);
  const country = useCountry();
  // `country` has a value even when none has been chosen, so this is what tells a chosen country
  // from a preset one.
  const isChosen = !!useChosenCountry();

  useEffect(() => {
    ApiClient.get('intro');
  }, []);

  // The second tap of a double tap would skip the countries.
  const [goOn] = useBusy(async () => {
    // The marked country is stored only if the list has come and nothing was chosen before; a
    // country tapped earlier is already stored and isn't written again.
    if (step === 'country') {
      // The marked country counts, whether it has been tapped or not.
      if (countries.data && !isChosen) chooseCountry(country);
      // Returning the promise keeps `goOn` busy until the language change has finished.
      return changeLanguage(language);
    }
    // The step turns first, so the countries show at once; the wait after it only keeps `goOn`
    // busy while a second tap could still arrive.
    setStep('country');
    await after(DOUBLE_TAP);
  });

  // The second step shows a spinner while the countries load, a button that asks again after a
  // failure, or the rows, with `UAE` put before those of the answer. An English row is titled by
  // `name_en` and falls back to `name` where that is null or undefined.
  return (
    // The rest of the app follows the chosen language from its restart on.
    <SafeAreaView
      style={[defultStyles.container, { direction: language === 'ar' ? 'rtl' : 'ltr' }]}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Logo />
        {step === 'language' ? (
          <>
            <Text style={styles.heading}>Choose Language</Text>
            <LanguageButton
              title="English"
              selected={language === 'en'}
              onPress={() => setLanguage('en')}
            />
            <LanguageButton
              title="عربي"
              selected={language === 'ar'}
              onPress={() => setLanguage('ar')}
            />
          </>
        ) : (
          <>
            <Text style={styles.heading}>{i18n.t('Choose Country', { lng: language })}</Text>
            {countries.loading && <ActivityIndicator size="large" color={myColors.primary} />}
            {countries.failure && (
              <ButtonRegular
                title={i18n.t('Try again', { lng: language })}
                onPress={countries.reload}
              />
            )}
            {countries.data &&
              [UAE, ...countries.data].map((entry) => (
                <CountryRow
                  key={entry.id}
                  title={(language === 'ar' ? entry.name : entry.name_en) ?? entry.name}
                  flag={entry.flag}
                  selected={entry.id === country.id}
                  onPress={() => chooseCountry(entry)}
                />
              ))}
          </>
        )}
      </ScrollView>
      <ButtonRegular title={language === 'ar' ? 'متابعه' : 'Continue'} onPress={goOn} />
    </SafeAreaView>
  );
}

/**
 * Shared by both kinds of choice. They hold no state: `selected` comes from `AppIntro`, and a
 * press only reports back to it.
 */
interface ChoiceProps {
  title: string;
  selected: boolean;
  onPress: () => void;
}

/**
 * Both languages get the same colours, so in this look the chosen one differs by the border that
 * `ButtonRegular` draws for `selected`.
 */
const LanguageButton = (choice: ChoiceProps) => (
  <ButtonRegular {...choice} bgColor="#FFFFFF" textClr="#000000" />
);

/**
 * The radio role and `aria-checked` tell a screen reader what the border colour shows. The flag is
 * left out for it, as the title already names the country. Without a `flag` the image keeps its 36
 * by 24 box, so the titles stay in line.
 */
function CountryRow({ title, flag, selected, onPress }: ChoiceProps & { flag?: string }) {
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      style={[styles.country, selected && styles.chosenCountry]}
    >
      <Image source={{ uri: flag }} style={styles.flag} accessible={false} />
      <Text style={styles.countryName}>{title}</Text>
    </Touchable>
  );
}

/**
 * A chosen row changes only the colour of its border, not the width, so marking it moves nothing.
 * `minHeight` lets a row grow when a long name, which may shrink beside the flag, wraps onto more
 * lines.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 8, paddingBottom: 16 },
  heading: {
    marginBottom: 24,
    fontFamily: myfonts.Medium,
    fontSize: 20,
    textAlign: 'center',
    color: '#000000',
  },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginHorizontal: 8,
    marginBottom: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
  },
  chosenCountry: { borderColor: myColors.primary },
  flag: { width: 36, height: 24, borderRadius: 3 },
  countryName: { flexShrink: 1, fontFamily: myfonts.Regular, fontSize: 16, color: '#000000' },
});
