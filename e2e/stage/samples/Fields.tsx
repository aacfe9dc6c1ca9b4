/*
 * Shows the text fields in their variants, all tied to one string. Typing into any editable field,
 * or choosing a saved number, therefore changes what the others show. The fields differ in how
 * they report a change, and the handlers here bring each report back to that plain string.
 */
import { useState } from 'react';

import { CustomInput } from '../../../src/components/fields/CustomInput';
import { CustomInputDarvo } from '../../../src/components/fields/CustomInputDarvo';
import { CustomInputMarket } from '../../../src/components/fields/CustomInputMarket';
import { SearchBar } from '../../../src/components/fields/SearchBar';
import { ShadowPhoneInput } from '../../../src/components/fields/ShadowPhoneInput';
import { ShadowTextInput } from '../../../src/components/fields/ShadowTextInput';
import { strings } from '../../../src/core/localisation/Localization';
import { Page } from './Page';

const side = { marginHorizontal: 16 };

/**
 * Choosing the first of these puts 501234567 into the shared text; the calling code is not carried
 * over.
 */
const savedNumbers = [
  { mobile: '501234567', calling_code: '971', country_code: 'AE' },
  { mobile: '92345678', calling_code: '968', country_code: 'OM' },
];

export function Fields() {
  const [text, setText] = useState('');
  // Spread first into most fields, so a prop written after it would win. SearchBar and the field
  // with units are wired by hand.
  const field = { value: text, onChangeText: setText, style: side };
  // Here mobile is a label, which is why the autocomplete handler renames the number it receives
  // to chosen.
  const [mobile, password] = [strings('Mobile number'), strings('Password')];

  // The field with units reports an object instead of a string. Only val is used, and a missing
  // one becomes an empty string so that the value stays text.
  return (
    <Page>
      <SearchBar search={text} setSearch={setText} />
      <CustomInputDarvo {...field} placeholder={mobile} iconSvgName="Location" phoneInput />
      <CustomInputDarvo {...field} placeholder={password} secureInput isSelected />
      <CustomInputDarvo {...field} placeholder={strings('Region')} editable={false} />
      <CustomInput {...field} placeholder={strings('Your name')} />
      <CustomInput {...field} placeholder={strings('Your name')} inputType="Optional" list />
      <CustomInput {...field} placeholder={strings('Your name')} textArea />
      <ShadowTextInput {...field} placeholder={strings('Region')} icon="AddressAreaIcon" />
      <ShadowPhoneInput {...field} placeholder={mobile} icon="AddressPhoneIcon" />
      <CustomInputMarket
        {...field}
        headerTitle={mobile}
        required
        phoneInput
        autoCompelete
        autoCompeleteData={savedNumbers}
        onPressAutoComplete={({ mobile: chosen }) => setText(chosen)}
      />
      <CustomInputMarket {...field} headerTitle={password} secureInput />
      <CustomInputMarket
        value={text}
        onChangeText={({ val = '' }) => setText(val)}
        headerTitle={strings('Available weights')}
        units
        unitsValues={[
          { id: 1, name: 'kg' },
          { id: 2, name: 'g' },
        ]}
      />
    </Page>
  );
}
