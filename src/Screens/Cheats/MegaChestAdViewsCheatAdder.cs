/*
 * Builds the cheats that move the mega chest's count of watched advertisements. Add and Set go
 * through WithNumber and so need a typed number; watch, reset and the two log commands are static
 * and ignore the field. No count is kept here: it is read from and written to the controller of
 * OffersManager each time.
 */
using static Screens.CheatScreenPopup;

namespace Screens;

/// <summary>Drives the mega chest's count of advertisements, and tells the log how it stands.</summary>
public sealed class MegaChestAdViewsCheatAdder : NumberCheat
{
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

    static void Reset() => MegaChest.ResetProgress();
    static void TestAdView() => MegaChest.SetWatchedAdsCount(Count + 1);

    static void ShowCurrentValue()
    {
        Note($"{Count} advertisements, until {MegaChest.EndTime}");
        CheckChestPopupState();
    }

    /// <summary>
    /// The search includes inactive objects, so a popup that exists but is not shown counts as
    /// hidden, and closed means that none was found.
    /// </summary>
    static void CheckChestPopupState() => Note(Objects.First<ChestForAdsPopup>(inactiveToo: true) switch
    {
        null => "its page is closed",
        { Object.ActiveInScene: true } => "its page is open",
        _ => "its page is hidden",
    });

    static void Note(string text) => Log.Info($"[MegaChestCheat] {text}");

    void Add() => WithNumber(views =>
    {
        int before = Count;
        MegaChest.SetWatchedAdsCount(before + views);
        // Count is read anew, so the line ends with what the controller holds after the change,
        // not with the sum.
        Note($"{before} + {views} = {Count} advertisements");
    });

    void Set() => WithNumber(MegaChest.SetWatchedAdsCount);
}
