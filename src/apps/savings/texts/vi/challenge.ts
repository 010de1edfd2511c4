export const challenge = {
  question_challenge: {
    title: 'Thử thách một câu hỏi',
    note: 'Bạn chỉ được trả lời một lần. Hãy chọn thật kỹ nhé!',
    wrong_answer: 'Tiếc quá, câu trả lời chưa đúng. Cảm ơn bạn đã tham gia thử thách!',
    ask_friends: 'Hỏi bạn bè',
    answer: 'Trả lời',
    close: 'Đóng',
    correct: 'Chính xác!',
    right_answer: 'Bạn đã mở khoá ưu đãi cho khoản tích luỹ đầu tiên.',
    see_promotion: 'Xem ưu đãi',
  },
} as const;
