using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Drives the mega chest's count of advertisements, and tells the log of every step.</summary>
public sealed class MegaChestAdViewsCheatAdder : NumberCheat
{
    const string Tag = "[MegaChestCheat]";

    static MegaChestModelController MegaChest => OffersManager.MegaChest;
    static int Count => MegaChest.WatchedAdsCount;

    internal static SceneObject Build()
    {
        var cheat = new MegaChestAdViewsCheatAdder();
        return Section("views",
            Line(
                cheat.Number("views"),
                Command("views", "add").Calls<MegaChestAdViewsCheatAdder>(it => it.Add()),
                Command("views", "set").Calls<MegaChestAdViewsCheatAdder>(it => it.Set())),
            Line(Command("views", "watch", TestAdView), Command("views", "reset", Reset)),
            Line(Command("views", "logCount", ShowCurrentValue), Command("views", "logPopup", CheckChestPopupState))).With(cheat);
    }

    static void Reset()
    {
        NoteCount("ДО сброса");
        MegaChest.ResetProgress();
        NoteCount("ПОСЛЕ сброса");
        Note("Прогресс мегасундука сброшен");
    }

    static void TestAdView()
    {
        int before = Count;
        NoteCount("ТЕСТ: ДО просмотра");
        MegaChest.SetWatchedAdsCount(before + 1);
        NoteCount("ТЕСТ: ПОСЛЕ просмотра");
        Note($"Тест завершен: {before} -> {Count}");
    }

    static void ShowCurrentValue()
    {
        Note("===== ТЕКУЩЕЕ СОСТОЯНИЕ =====");
        Note($"WatchedAdsCount: {Count}");
        Note($"EndTime: {MegaChest.EndTime}");
        CheckChestPopupState();
        Note("==============================");
    }

    static void CheckChestPopupState()
    {
        if (Objects.First<ChestForAdsPopup>(inactiveToo: true) is not { } popup)
        {
            Log.Warning($"{Tag} ⚠️ ChestForAdsPopup НЕ найден в сцене!");
            return;
        }
        bool isActive = popup.Object.ActiveInScene;
        Note($"ChestForAdsPopup найден: активен = {isActive}");
        if (!isActive)
            Log.Warning($"{Tag} ⚠️ ChestForAdsPopup НЕАКТИВЕН! Откройте попап мегасундука чтобы увидеть изменения в UI");
    }

    void Add() => WithNumber(views =>
    {
        int before = Count;
        NoteCount("ДО добавления");
        Note($"Добавляем: {views}");
        MegaChest.SetWatchedAdsCount(before + views);
        NoteCount("ПОСЛЕ добавления");
        Note($"Изменение: {before} -> {Count} (добавлено: {Count - before})");
        CheckChestPopupState();
    });

    void Set() => WithNumber(views =>
    {
        NoteCount("ДО установки");
        Note($"Устанавливаем значение: {views}");
        MegaChest.SetWatchedAdsCount(views);
        NoteCount("ПОСЛЕ установки");
    });

    static void NoteCount(string moment) => Note($"{moment}: WatchedAdsCount = {Count}");
    static void Note(string text) => Log.Info($"{Tag} {text}");
}
