/*
 * Gathers what customers think of a shop and gives it back as a list. Stars for single questions
 * wait in world.ratingAnswers, one entry for each customer, shop and question. A request without a
 * question turns them into one review in world.reviews and clears them. The list for a shop joins
 * these reviews with the earlier ones of the assortment, and a separate check looks through the
 * customer's orders for a purchase.
 */
import dayjs from 'dayjs';
import { Router } from 'express';

import { fullName } from '../../src/auth/fullName';
import { customerOf, signedIn } from '../account/signedIn';
import { answer, refuse } from '../answer';
import { linesIn } from '../orders/order';
import { ownOrders } from '../orders/ownOrders';
import { listIn, numberIn, textIn } from '../sentFields';
import { serverTime } from '../serverTime';
import { findShop, unknownShop } from './assortment';

/**
 * Rounds to whole stars and keeps them between 0 and 5: 4.6 gives 5, 9 gives 5 and -2 gives 0. NaN
 * would pass through min and max, so it becomes 0 before them.
 */
const starsIn = (sent: unknown) => Math.min(5, Math.max(0, Math.round(numberIn(sent)) || 0));

export const ratings = Router();

ratings.get('/rating_questions', (request, response) =>
  answer(response, request.assortment.ratingQuestions),
);

/** Comes once for each question, and at last without one, with the comment. */
ratings.post('/shop/add-rate', signedIn, (request, response) => {
  const { world, customer, body } = request;
  const shop = findShop(request.assortment, body.shop_id);
  if (!shop) return refuse(response, 404, unknownShop);

  const isOwn = (entry: { shop: number; customer: number }) =>
    entry.shop === shop.id && entry.customer === customer.id;
  const own = { shop: shop.id, customer: customer.id };
  const rating = starsIn(body.rating);

  const question = numberIn(body.question_id);
  if (question) {
    const tags = listIn(body.tag_id).map(numberIn);
    // The earlier answer to this question goes first, so that a repeated one replaces it and does
    // not count twice in the average.
    world.ratingAnswers = world.ratingAnswers.filter(
      (entry) => !(isOwn(entry) && entry.question === question),
    );
    world.ratingAnswers.push({ ...own, question, rating, tags });
    return answer(response, null);
  }

  const answers = world.ratingAnswers.filter(isOwn);
  // Answers with 0 stars are left out of the average: 5, 4 and 0 give 4.5, which is stored as 5.
  const stars = answers.map((entry) => entry.rating).filter(Boolean);
  // Without any stars this is 0 / 0 and so NaN. The review then takes the rating sent with the
  // comment.
  const average = stars.reduce((sum, given) => sum + given, 0) / stars.length;
  const review = {
    ...own,
    answers,
    rating: stars.length ? Math.round(average) : rating,
    user: fullName(customer),
    comment: textIn(body.comment),
    created_at: serverTime(),
  };
  // This comes before either list is changed, so the answers already given are still there for the
  // next try.
  if (!review.rating && !review.comment) {
    return refuse(response, 422, { en: 'Please choose your stars', ar: 'من فضلك اختر عدد النجوم' });
  }
  world.ratingAnswers = world.ratingAnswers.filter((entry) => !isOwn(entry));
  // A customer has one review for each shop. The new one goes to the front, which keeps the list
  // newest first.
  world.reviews = [review, ...world.reviews.filter((entry) => !isOwn(entry))];
  answer(response, null);
});

ratings.get('/shop/get-rating/:id', (request, response) => {
  const shop = findShop(request.assortment, request.params.id);
  if (!shop) return refuse(response, 404, unknownShop);

  // For somebody not signed in this is undefined and equals no review's customer, so all written
  // ones land in the second group below.
  const customer = customerOf(request)?.id;
  const written = request.world.reviews.filter((review) => review.shop === shop.id);
  const earlier = request.assortment.earlierReviews
    .filter((review) => review.shop === shop.id)
    .map(({ daysAgo, ...review }) => ({
      ...review,
      created_at: serverTime(dayjs().subtract(daysAgo, 'days')),
    }));
  const list = [
    ...written.filter((review) => review.customer === customer),
    ...written.filter((review) => review.customer !== customer),
    ...earlier,
  ];
  answer(
    response,
    list.map(({ user, comment, created_at, rating }) => ({ user, comment, created_at, rating })),
  );
});

/** Only who has bought from a shop may rate it. */
ratings.post('/shop/rate-validate', (request, response) => {
  const bought = ownOrders(request)
    .filter(({ state }) => state !== 'unpaid')
    .flatMap(linesIn);
  // A line without a shop gives undefined here, which equals no number.
  const hasBought = bought.some(({ choice }) => choice.shop?.id === numberIn(request.body.shop_id));
  if (hasBought) return answer(response, null);
  refuse(response, 422, {
    en: 'You have no earlier orders from this shop',
    ar: 'ليس لديك طلبات سابقة من هذا المتجر',
  });
});
