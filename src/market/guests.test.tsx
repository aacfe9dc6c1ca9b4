/*
 * Draws three screens for a guest and checks that each asks for a login while nothing is
 * requested.
 */
import { screen } from '@testing-library/react';

import { ApiClient } from '../core/requests/ApiClient';
import { showScreen } from '../showInTest';
import { Chat } from './Chat';
import { Messages } from './Messages';
import { MyAds } from './MyAds';
import { Ad } from './records';

test('guests are asked to sign in before their ads and conversations are asked for', () => {
  // Spied on before the first screen is drawn, or requests sent while it mounts would go
  // unnoticed.
  const requests = [jest.spyOn(ApiClient, 'get'), jest.spyOn(ApiClient, 'post')];
  showScreen(MyAds);
  showScreen(Messages);
  showScreen(Chat, { params: { ad: Ad({ id: 5 }) } });
  expect(screen.getAllByText('Please login first')).toHaveLength(3);
  for (const request of requests) expect(request).not.toHaveBeenCalled();
});
