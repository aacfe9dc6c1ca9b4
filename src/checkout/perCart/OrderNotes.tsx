import { TextArea } from '../../components/fields/TextArea';
import { dispatch, useAppSelector } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { SectionHeader } from '../SectionHeader';

interface OrderNotesProps {
  /** What the customer is asked for. */
  title: string;
  iconSvgName?: string;
}

/** What the customer says about an order, on whatever page of its way. */
export function OrderNotes(header: OrderNotesProps) {
  const notes = useAppSelector(({ cart }) => cart.notes);
  return (
    <>
      <SectionHeader {...header} />
      <TextArea
        label={header.title}
        value={notes}
        onChangeText={(data) => dispatch({ type: CartActionTypes.SET_NOTES, data })}
      />
    </>
  );
}
