import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tavroRailsApi } from '@/api/rails';
import type { UserNotification } from '@/api/rails/notifications';
import type { ApiEnvelope } from '@/api/rails/rows';
import { ask } from '@/app/ask';
import { localeDateTime } from '@/app/helpers/localeDates';
import type { ScreenProps } from '@/app/navigation';
import { accepted, notRefused } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLanguage, useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { RefreshControl } from '@/platform/RefreshControl';
import { SwipeRow } from '@/platform/SwipeRow';
import { BusyOverlay } from '@/ui/BusyOverlay';
import { CheckBox } from '@/ui/CheckBox';
import { Divider } from '@/ui/Divider';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { useMemberPassword } from '@/ui/members/useMemberPassword';
import { PageTurner } from '@/ui/PageTurner';
import { Screen } from '@/ui/Screen';
import { TabButton } from '@/ui/TabButton';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { Touchable } from '@/ui/Touchable';
import { MessageRow } from './MessageRow';
import { decoded } from './NoticeParts';
import { inboxTexts, tabs, trashType } from './texts';
import { useInbox } from './useInbox';
import { useOpenNotice } from './useOpenNotice';

/** What is chosen for the trash to begin with: all that has been read, and past requests for a check. */
const defaultCheck = (rows: readonly UserNotification[]) =>
  rows
    .filter(
      ({ is_lock, is_read, notifyable_type }) =>
        !is_lock && (is_read || notifyable_type === 'AttendBodyTemperatureBot'),
    )
    .map(({ id }) => id);

const isImportant = ({ notifyable_type }: UserNotification) =>
  notifyable_type === 'CompaniesUser' || notifyable_type === 'TemperatureDocument';

/** What clinic, school, company and city have written, and the trash. */
export function Inbox({ route, navigation }: ScreenProps<'Message/Inbox'>) {
  const { token } = useAuth().state;
  const { bottom } = useSafeAreaInsets();
  const language = useLanguage();
  const texts = useScreenTexts(inboxTexts, 'en');
  const list = useRef<FlatList>(null);
  const lastTab = useRef<number>(tabs[0].type);
  /** The ids that are chosen for the trash, while some are being chosen */
  const [checked, setChecked] = useState<number[]>();
  const [isBusy, run] = useBusy();

  const inbox = useInbox((shown, how) => {
    if (how === 'change') list.current?.scrollToOffset({ offset: 0 });
    if (shown.type === trashType) return setChecked(undefined);
    lastTab.current = shown.type;
    setChecked((before) => {
      if (!before) return undefined;
      // Nobody who is choosing loses the choice, but for what can't go to the trash any more.
      const kept = shown.rows
        .filter(({ id, is_lock }) => !is_lock && before.includes(id))
        .map(({ id }) => id);
      return how === 'renew' && (kept.length || !before.length) ? kept : defaultCheck(shown.rows);
    });
  });
  const { view, isTrash } = inbox;
  // A notice doesn't tell whom it is for, and their name is nobody else's business.
  const password = useMemberPassword({ placeholder: 'お知らせの対象の方のパスワードを入力してください。' });
  const [openNotice, isAnswering] = useOpenNotice(route, texts, inbox, password);

  const hasNew = route.params?.hasNew;
  const showNewest = useEffectEvent(() => view && void inbox.openNewest());
  useEffect(() => {
    if (!hasNew) return;
    navigation.setParams({ hasNew: false });
    showNewest();
  }, [hasNew, navigation]);

  const act = (task: () => Promise<{ data: ApiEnvelope }>) => run(async () => notRefused(await task()));
  const { notifications } = tavroRailsApi;
  const trash = (...notification_id: number[]) => notifications.moveTrashMessage(token, { notification_id });

  const changeMode = () => {
    if (!checked && !isTrash) return setChecked(defaultCheck(view?.rows ?? []));
    setChecked(undefined);
    return inbox.openType(lastTab.current);
  };
  const moveChecked = () => {
    if (!checked?.length) return showAlert(texts.txtCheckMessagesMoveToTrash);
    return run(async () => {
      accepted(await trash(...checked));
      showAlert(texts.txtSelectedMessagesMovedTrash);
    });
  };
  const askToEmptyTrash = async () => {
    // Nobody deletes for good what was thrown there elsewhere and has not been seen here.
    if (!(await inbox.reload())?.rows.length) return false;
    const { txtEmptyTrashConfirmTitle, txtEmptyTrashConfirmDescription } = texts;
    return ask(txtEmptyTrashConfirmTitle, txtEmptyTrashConfirmDescription, [
      { text: texts.txtCancel, style: 'cancel' },
      { text: texts.txtEmptyTrashConfirmButton, value: true },
    ]);
  };
  const emptyTrash = () =>
    run(async () => {
      if (!view?.rows.length || !(await askToEmptyTrash())) return;
      accepted(await notifications.deleteAllMessage(token));
      showAlert(texts.txtAllMessagesDeleted);
    });

  const swipeActions = (notice: UserNotification, close: () => void) => {
    const { id, title } = notice;
    const notification_id = [id];
    const button = (text: string, color: string, task: Parameters<typeof act>[0]) => (
      <Touchable
        key={text}
        accessibilityLabel={`${text} ${decoded(title)}`}
        onPress={() => {
          close();
          void act(task);
        }}
        style={[styles.action, { backgroundColor: color }]}
      >
        <ThemedText color="white" weight="bold" size="m1">
          {text}
        </ThemedText>
      </Touchable>
    );
    if (isTrash) {
      return [
        button(texts.txtRevert, yellow, () => notifications.revertMessage(token, { notification_id })),
        button(texts.txtDelete, red, () => notifications.deleteMessage(token, { notification_id })),
      ];
    }
    return [
      isImportant(notice) &&
        button(texts.txtProtected, yellow, () =>
          notifications.updateLockMessage(token, { id, is_lock: true }),
        ),
      button(texts.txtTrash, red, () => trash(id)),
    ];
  };

  const renderRow = ({ item }: { item: UserNotification }) => {
    const isChecked = !!checked?.includes(item.id);
    const toggle = () =>
      setChecked((ids = []) => (isChecked ? ids.filter((id) => id !== item.id) : [...ids, item.id]));
    const { is_read, is_lock, has_attachment_flag } = item;
    const spoken = [
      decoded(item.title),
      localeDateTime(item.created_at, language),
      !is_read && texts.unread,
      is_lock && texts.locked,
      has_attachment_flag && texts.attachment,
    ];
    return (
      <>
        <SwipeRow enabled={!is_lock} actions={(close) => swipeActions(item, close)}>
          <Touchable
            accessibilityRole={checked ? 'checkbox' : 'button'}
            aria-checked={checked && isChecked}
            accessibilityLabel={spoken.filter(Boolean).join(' ')}
            disabled={!!checked && is_lock}
            onPress={() => (checked ? toggle() : openNotice(item))}
            style={styles.row}
          >
            <MessageRow
              message={item}
              isClick={
                checked && (
                  <View style={[styles.check, is_lock && styles.disabled]}>
                    <CheckBox isActive={isChecked} />
                  </View>
                )
              }
            />
          </Touchable>
        </SwipeRow>
        <Divider />
      </>
    );
  };

  const turns = {
    showPrevious: view && view.page > 1 ? () => void inbox.previous() : undefined,
    showNext: view?.nextPage ? () => void inbox.next() : undefined,
  };
  const isChoosing = !!checked;
  return (
    <Screen
      isBusy={isBusy || isAnswering || (inbox.isChanging && !!view)}
      inlineHeader
      header={
        <TitleHeader
          back
          right={{
            icon: isChoosing || isTrash ? 'multiply' : 'trashClose',
            label: isChoosing || isTrash ? texts.txtClose : texts.txtTrash,
            iconSize: 21,
            color: 'red',
            onPress: changeMode,
          }}
          middle={
            isChoosing && (
              <GradientButton
                size="s2"
                color="white"
                shadow={false}
                onPress={() => inbox.openType(trashType)}
              >
                {texts.txtViewTrash}
              </GradientButton>
            )
          }
        >
          {isTrash ? texts.txtTrash : texts.txtNotice}
        </TitleHeader>
      }
    >
      {!isTrash && (
        <View accessibilityRole="tablist" style={styles.tabs}>
          {tabs.map(({ type, text }) => (
            <TabButton
              key={type}
              color="white"
              isActive={type === (view?.type ?? tabs[0].type)}
              onPress={() => inbox.openType(type)}
              style={styles.tab}
            >
              {text}
            </TabButton>
          ))}
        </View>
      )}
      {view ? (
        <View style={styles.list}>
          <View style={styles.bar}>
            <PageTurner {...turns} range={view} />
          </View>
          {isChoosing && (
            <Touchable onPress={moveChecked} style={styles.move}>
              <ThemedText color="white" weight="bold" align="center">
                {texts.txtTrashModeMessage}
              </ThemedText>
            </Touchable>
          )}
          {isTrash && (
            <Touchable onPress={emptyTrash} style={styles.empty}>
              <ThemedText color="red" underline align="center">
                {texts.txtDeleteModeMessage}
              </ThemedText>
            </Touchable>
          )}
          <FlatList
            ref={list}
            data={view.rows}
            keyExtractor={({ id }) => String(id)}
            renderItem={renderRow}
            extraData={checked}
            // As many as a phone shows: the others are drawn once these can be read.
            initialNumToRender={8}
            maxToRenderPerBatch={20}
            refreshControl={
              <RefreshControl refreshing={inbox.isPulling && !isBusy} onRefresh={() => void inbox.reload()} />
            }
            style={styles.list}
          />
          <View style={[styles.bar, { paddingBottom: bottom + 4 }]}>
            <PageTurner {...turns} />
          </View>
          {/* The way back stays open: on a poor network the list may take long. */}
          {inbox.isOutdated && <BusyOverlay />}
        </View>
      ) : (
        <Loading failure={inbox.failure} reload={inbox.reload} />
      )}
      {password.dialog}
    </Screen>
  );
}

const { yellow, red, white, gray6 } = primaryTheme.color;

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, backgroundColor: gray6 },
  // The longer the label, the wider: each stays on one line, also with large letters.
  tab: { flexBasis: 'auto' },
  bar: { paddingStart: 16, paddingEnd: 8 },
  move: { marginHorizontal: 16, marginBottom: 8, padding: 12, borderRadius: 24, backgroundColor: '#E77453' },
  empty: { padding: 12, backgroundColor: '#FDECEC' },
  list: { flex: 1 },
  row: { padding: 16, backgroundColor: white },
  check: { marginEnd: 12 },
  disabled: { opacity: 0.3 },
  action: { minWidth: 72, paddingHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
});
