/*
 * Holds what the customer has entered and sends it in three steps, each of which needs the one
 * before. A first request gives an id, a token and an upload address for each file; the files go
 * to those addresses; then a JSON body with the resulting paths goes to the webhook. A failure in
 * any step throws and ends in a single toast from submit, with the text and the files kept for
 * another try.
 */
import { useState } from 'react';
import { Config, readTimeout } from '@/core/config';
import { useDisclosure, useSending } from '@/core/hooks';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showError } from '@/core/toast';
import { fromSeparatedCDN, inTime, makeRequest, pickImage, resizeImage } from '@/core/utils';
import { useGenerateFeedbackRequest, type FeedbackRequest } from '../../api/feedback';
import {
  addAttachments,
  contentTypeOf,
  faultOf,
  MAX_ATTACHMENTS,
  uploadedPath,
  type Attachment,
} from '../../logic/attachments';

export const EXPERIENCES = [
  { value: 'very-good', label: 'feedback_app.very_good' },
  { value: 'good', label: 'feedback_app.good' },
  { value: 'normal', label: 'feedback_app.normal' },
  { value: 'bad', label: 'feedback_app.bad' },
  { value: 'very-bad', label: 'feedback_app.very_bad' },
] as const;
export type Experience = (typeof EXPERIENCES)[number];

/** The thanks come when the waiting layer has left, in ms. */
const WAY_OUT = 500;

/** Each file goes to the address at its place. */
const upload = (files: readonly Attachment[], urls: readonly string[]) =>
  Promise.all(
    files.map(({ uri, type, fileName }, index) => {
      // Pairs by position: the third file goes to urls[2]. With too few addresses this throws
      // before anything is awaited, though the uploads of the earlier files have already been
      // started.
      const url = urls[index];
      if (!url) throw new Error('a file without an address');
      return makeRequest(url, { filepath: uri, filetype: type, filename: fileName });
    }),
  );

const post = async (body: object) => {
  // An Android phone would wait for a silent server for ever.
  const { ok } = await inTime(
    (signal) =>
      fetch(Config.FEEDBACK_WEBHOOK, {
        method: 'POST',
        headers: { 'Content-Type': 'application/json' },
        body: JSON.stringify(body),
        signal,
      }),
    readTimeout(Config.REQUEST_TIMEOUT),
  );
  // fetch rejects only when no answer comes; a 400 or 500 resolves normally and has to be turned
  // into a failure here.
  if (!ok) throw new Error('the feedback was refused');
};

/** As large as a phone's photos are. */
const LARGEST = 4096;

/** iPhones take photos in a format that few others read. */
const inCommonFormat = async (file: Attachment): Promise<Attachment> => {
  // Matches exactly image/heic and image/heif; every other type, videos included, passes through
  // untouched.
  if (!/^image\/hei[cf]$/.test(file.type)) return file;
  const { uri } = await resizeImage(file.uri, LARGEST);
  return { uri, type: 'image/jpeg', fileName: file.fileName };
};

const useAttachments = () => {
  const [files, setFiles] = useState<Attachment[]>([]);
  const add = async () => {
    try {
      const { assets } = await pickImage({
        mediaType: 'mixed',
        selectionLimit: MAX_ATTACHMENTS - files.length,
      });
      const taken = await Promise.all(assets.map(inCommonFormat));
      // Works on the list as it is now, not as it was when the picker opened, since converting
      // takes time. The cut keeps the limit even if the list has grown meanwhile.
      setFiles((chosen) => addAttachments(chosen, taken).slice(0, MAX_ATTACHMENTS));
    } catch (error) {
      if (error instanceof Error && error.message) showError(error.message);
    }
  };
  const remove = (uri: string) => setFiles((chosen) => chosen.filter((file) => file.uri !== uri));
  return { files, add, remove };
};

/** The feedback as the customer writes it, and its way to the people who read it. */
export const useFeedback = () => {
  const { t } = useTranslation();
  const [experience, setExperience] = useState<Experience>();
  const [text, setText] = useState('');
  const [errors, setErrors] = useState({ experience: false, text: false });
  const { files, add, remove } = useAttachments();
  const thanks = useDisclosure();
  const generateFeedbackRequest = useGenerateFeedbackRequest();

  // The rating goes out as the translated label, in the customer's current language. Without a
  // user, phone and email are undefined, and JSON.stringify leaves such fields out.
  const toBody = ({ feedback_id, timestamp, token, user_id, urls }: FeedbackRequest) => {
    const { phone, email } = store.getState().user ?? {};
    return {
      id: feedback_id,
      timestamp,
      token,
      userId: user_id,
      expRating: experience && t(experience.label),
      feedbackContent: text,
      phoneNumber: phone,
      email,
      files: urls?.map((url) => fromSeparatedCDN(uploadedPath(url))),
    };
  };

  const send = async () => {
    // Built in the order of files, the same order in which upload later pairs files with
    // addresses.
    const wanted = files.map((file) => ({
      name: file.fileName,
      content_type: contentTypeOf(file) ?? 'JPEG',
    }));
    const { data } = await generateFeedbackRequest({ variables: { files: wanted } });
    const request = data?.generate_feedback_request;
    if (!request) throw new Error('no feedback request');
    await upload(files, request.urls ?? []);
    await post(toBody(request));
  };

  const [submit, isSending] = useSending(async () => {
    // Blanks alone count as no text. The new marks replace the old ones, so an answer filled in
    // since the last try loses its error.
    const missing = { experience: !experience, text: !text.trim() };
    setErrors(missing);
    // A faulty file stops the sending without a toast, as the list of attachments already shows
    // what is wrong.
    if (missing.experience || missing.text || files.some(faultOf)) return;
    try {
      await send();
      // Not awaited, so the sending ends at once and the waiting layer can leave before the thanks
      // come.
      setTimeout(thanks.onShow, WAY_OUT);
    } catch {
      showError(t('feedback_app.upload_error'));
    }
  });

  return {
    experience,
    chooseExperience: setExperience,
    clearError: (name: keyof typeof errors) => setErrors((shown) => ({ ...shown, [name]: false })),
    text,
    setText,
    // Judges the text on leaving the field and keeps the mark of the rating as it was.
    leaveText: () => setErrors((shown) => ({ ...shown, text: !text })),
    errors,
    files,
    add,
    remove,
    submit,
    isSending,
    thanks,
  };
};
