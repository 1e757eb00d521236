/*
 * Draws one level of the island pass as a row of three cells and forwards a press on a cell to the
 * IslandPassPopup above it. Build makes the row, and Initialize fills it on each refresh and keeps
 * the entry that a later press hands to the popup.
 */
namespace Screens;

/// <summary>A level of the island pass: a free, a golden and an epic reward.</summary>
public sealed class IslandPassElement : PassElement
{
    internal static readonly PassLane[] Lanes = [PassLane.Free, PassLane.Golden, PassLane.Epic];

    /// <summary>
    /// These index Cells, which Row fills in the order of Lanes, so the values of PassType and that
    /// order have to agree.
    /// </summary>
    const int Free = (int)PassType.Free, Golden = (int)PassType.Golden, Epic = (int)PassType.Epic;

    /// <summary>By track: the finer it is, the larger its heaps look.</summary>
    static readonly int[] PicturedCounts = [0, 10, 1000];

    IslandPassEntryData? data;

    public static SceneObject Build() =>
        Row(new IslandPassElement(), Lanes,
            it => it.OnFreeRewardClaimed(), it => it.OnGoldenRewardClaimed(), it => it.OnEpicRewardClaimed());

    public void Initialize(IslandPassEntryData entry, int currentLevel, bool goldPass, bool epicPass)
    {
        data = entry;
        bool isReached = entry.Level <= currentLevel;
        ShowLevel(entry.Level, isReached);
        Show(Free, entry.FreeReward, entry.IsFreeCollected, isOwned: true);
        Show(Golden, entry.GoldenReward, entry.IsGoldenCollected, goldPass);
        Show(Epic, entry.EpicReward, entry.IsEpicCollected, epicPass);

        // StateOf tests collected first, then reached, then owned: level 7 at rank 5 is Locked
        // even on an owned track.
        void Show(int track, PassReward reward, bool isCollected, bool isOwned) =>
            Cells[track].Show(reward, PicturedCounts[track], PassCell.StateOf(isCollected, isReached, isOwned));
    }

    void OnFreeRewardClaimed() => Press<IslandPassPopup>(Free, popup => popup.OnFreeRewardClaimed(data!));
    void OnGoldenRewardClaimed() => Press<IslandPassPopup>(Golden, popup => popup.OnGoldenRewardClaimed(data!));
    void OnEpicRewardClaimed() => Press<IslandPassPopup>(Epic, popup => popup.OnEpicRewardClaimed(data!));
}
