/*
 * Shows one stage of the escort pass as a row with a free cell and a golden one. Initialize stores
 * the entry and sets both cells from it, and a press passes that entry to EscortPassPopup, which
 * does the claiming.
 */
namespace Screens;

/// <summary>A stage of the escort pass: a free reward, and one for the owner of the pass.</summary>
public sealed class EscortPassElement : PassElement
{
    internal static readonly PassLane[] Lanes = [PassLane.Free, PassLane.Golden];

    /// <summary>
    /// These index Cells, so they must follow the order of Lanes.
    /// </summary>
    const int Free = 0, Pass = 1;

    EscortPassEntryData? data;

    public static SceneObject Build() =>
        Row(new EscortPassElement(), Lanes, it => it.OnFreeRewardClaimed(), it => it.OnPassRewardClaimed());

    public void Initialize(EscortPassEntryData entry, int stagesCompleted, bool hasPass)
    {
        data = entry;
        // The bound is inclusive: with stagesCompleted at 2, stages 0 to 2 are reached.
        bool isReached = entry.Stage <= stagesCompleted;
        ShowLevel(entry.Stage, isReached);
        Cells[Free].Show(new(entry.Type, entry.FreeAmount), entry.PassAmount, PassCell.StateOf(entry.IsFreeCollected, isReached));
        Cells[Pass].Show(new(entry.Type, entry.PassAmount), entry.PassAmount, PassCell.StateOf(entry.IsPassCollected, isReached, hasPass));
    }

    void OnFreeRewardClaimed() => Press<EscortPassPopup>(Free, popup => popup.OnFreeRewardClaimed(data!));
    void OnPassRewardClaimed() => Press<EscortPassPopup>(Pass, popup => popup.OnPassRewardClaimed(data!));
}
