/*
 * Shows each pick-up point in two looks, followed by the emirate and branch picker for a gift. The
 * chosen point is kept as an index shared by both looks, and the gift's place is kept apart from
 * it.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { DeliveryPointCard } from '../../../src/cart/delivery/DeliveryPointCard';
import { GiftAddressEmirate } from '../../../src/checkout/gift/GiftAddressEmirate';
import { isRTL } from '../../../src/core/localisation/Localization';
import { Page } from './Page';

/**
 * The second point has a long name and no coordinates, so the cards are shown both with and
 * without a position.
 */
const points = isRTL
  ? [
      { name: 'مسلخ بني ياس', address: 'شارع 12، بني ياس غرب، أبوظبي', lat: '24.31', lng: '54.63' },
      {
        name: 'مركز استلام الأضاحي في المنطقة الصناعية بمصفح',
        address: 'مصفح M-44، خلف سوق المواشي، بوابة رقم 3، بجانب محطة الوقود، أبوظبي',
      },
    ]
  : [
      {
        name: 'Baniyas',
        address: '12 Street, Baniyas West, Abu Dhabi',
        lat: '24.31',
        lng: '54.63',
      },
      {
        name: 'Sacrifice collection centre in the industrial area of Musaffah',
        address: 'Musaffah M-44, behind the livestock market, gate 3, next to the petrol station',
      },
    ];

/** The pick-up points in both their looks, and the place of a gift. */
export function DeliveryPoints() {
  // An index into points, not an id: choosing 1 checks the second point in both looks, so two of
  // the four cards are checked.
  const [chosen, setChosen] = useState(0);
  // Emirate and branch are replaced together, so a branch left out of onSelect clears the old one.
  const [place, setPlace] = useState<{ emirateId?: number; branchId?: number }>({});

  return (
    <Page>
      <View style={{ gap: 12, paddingHorizontal: 16 }}>
        {[false, true].map((row) =>
          points.map((point, index) => (
            <DeliveryPointCard
              key={`${row} ${point.name}`}
              {...point}
              row={row}
              checked={index === chosen}
              onPress={() => setChosen(index)}
            />
          )),
        )}
        <GiftAddressEmirate
          selectedEmirate={place.emirateId}
          selectedBranch={place.branchId}
          onSelect={(emirateId, branchId) => setPlace({ emirateId, branchId })}
        />
      </View>
    </Page>
  );
}
