export const challenge = {
  question_challenge: {
    title: 'One-question challenge',
    note: 'You can answer only once, so choose carefully!',
    wrong_answer: 'Sorry, that is not the right answer. Thank you for taking the challenge!',
    ask_friends: 'Ask friends',
    answer: 'Answer',
    close: 'Close',
    correct: 'Correct!',
    right_answer: 'You have unlocked an offer for your first savings.',
    see_promotion: 'See the offer',
  },
};
