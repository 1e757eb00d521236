/*
 * Runs the escort pass page and the rows in it. RefreshPass compares the entries with Stage and
 * draws rows, progress and ownership from them. A press on a cell goes from EscortPassElement to
 * the popup, where both tracks and ClaimAll meet in Claim, which marks the entry, reports it and
 * gives the reward. The collected flags live in the entries, so the rows hold no state beyond a
 * reference to their entry.
 */
namespace Screens;

/// <summary>The escort pass: two rewards for each mission that the player has opened.</summary>
public sealed class EscortPassPopup : PassPopup
{
    /// <summary>A reward is reached, on a track that the player has, and not collected.</summary>
    internal static bool HasGift =>
        EscortPass.GetPassEntries().Exists(entry => entry.Stage <= Stage && HasAvailable(entry, EscortPass.IsPassBought()));

    protected override int RowCount => EscortPass.PassConfig.PassRewards.Count;
    /// <summary>
    /// This looks for anything uncollected and does not test the stage, so it may point at a row
    /// not yet reached. It is -1 when nothing is left.
    /// </summary>
    protected override int FirstUnclaimedIndex =>
        EscortPass.GetPassEntries().FindIndex(entry => HasAvailable(entry, EscortPass.IsPassBought()));

    static EscortPassManager EscortPass => ServiceLocator.GetManager<EscortPassManager>();

    /// <summary>The last mission that the player has opened, from 0.</summary>
    static int Stage => EscortModeManager.Progression.GetGoalSaveData().Count - 1;

    public static SceneObject Build() => new EscortPassPopup().Page(PopupType.EscortPassPopup, "pass.escort", EscortEventPopup.Canyon,
        PosterPage.Emblem("icons/cargo"), "icons/flag", EscortPassElement.Lanes, EscortPassElement.Build);

    protected override void OnActivated()
    {
        base.OnActivated();
        var model = EscortPassManager.Pass;
        // Redraws the page when the pass is bought, so the golden cells and the ownership follow a
        // purchase made in another popup.
        Listen(model.OnPassBought, RefreshPass);
    }

    public override void RefreshPass()
    {
        int stage = Stage;
        var entries = EscortPass.GetPassEntries();
        // Rows and entries are paired by position, and the pairing ends with the shorter list.
        foreach (var (row, entry) in Rows<EscortPassElement>().Zip(entries)) row.Initialize(entry, stage, EscortPass.IsPassBought());
        int reached = entries.Count(entry => entry.Stage <= stage);
        // The count becomes an index from 0: with three goals saved, Stage is 2, stages 0 to 2 are
        // reached, and the track gets 3 - 1 = 2. With none reached it gets -1.
        Track.ShowProgress(reached - 1);
        ShowStanding(reached, reached, entries.Count);
        ShowOwnership(EscortPass.IsPassBought());
    }

    public override void OnShowPassOffer()
    {
        if (!EscortPass.IsPassBought()) GUIManager.ShowPopupOnce(PopupType.EscortPassOfferPopup);
    }

    /// <summary>
    /// The flag goes by reference so that Claim can set the right one for either track; this needs
    /// it to be a field of the entry.
    /// </summary>
    public void OnFreeRewardClaimed(EscortPassEntryData entry) => Claim(entry, ref entry.IsFreeCollected, entry.FreeAmount);
    public void OnPassRewardClaimed(EscortPassEntryData entry) => Claim(entry, ref entry.IsPassCollected, entry.PassAmount);

    protected override void ClaimAll()
    {
        // Entries already claimed are included, as Claim returns at once for them. The stage is
        // tested here because Claim does not test it.
        foreach (var entry in EscortPass.GetPassEntries().Where(entry => entry.Stage <= Stage))
        {
            OnFreeRewardClaimed(entry);
            if (EscortPass.IsPassBought()) OnPassRewardClaimed(entry);
        }
    }

    void Claim(EscortPassEntryData entry, ref bool isCollected, int amount)
    {
        if (isCollected) return;
        // Set before the entry is reported, so that UpdatePassProgress receives it as collected,
        // and a second claim stops at the test above.
        isCollected = true;
        EscortPass.UpdatePassProgress(entry);
        GiveReward(new(entry.Type, amount), "EscortPass");
    }

    /// <summary>
    /// The golden reward counts for an owner alone: with the free one collected and the golden one
    /// not, the answer is hasPass. Callers test the stage themselves.
    /// </summary>
    static bool HasAvailable(EscortPassEntryData entry, bool hasPass) =>
        !entry.IsFreeCollected || (hasPass && !entry.IsPassCollected);
}

/// <summary>A stage of the escort pass: a free reward, and one for the owner of the pass.</summary>
public sealed class EscortPassElement : PassElement
{
    internal static readonly PassLane[] Lanes = [PassLane.Free, PassLane.Golden];

    /// <summary>
    /// Positions in Cells, in the same order as Lanes.
    /// </summary>
    const int Free = 0, Pass = 1;

    /// <summary>
    /// Null until Initialize; the claim handlers rely on it being set by then.
    /// </summary>
    EscortPassEntryData? data;

    public static SceneObject Build() =>
        Row(new EscortPassElement(), Lanes, it => it.OnFreeRewardClaimed(), it => it.OnPassRewardClaimed());

    public void Initialize(EscortPassEntryData entry, int stagesCompleted, bool hasPass)
    {
        data = entry;
        bool isReached = entry.Stage <= stagesCompleted;

        // The first route is stage 0.
        ShowLevel(entry.Stage + 1, isReached);
        // Both cells show the same prize, and the amount passed after it is what sets the tracks
        // apart.
        var prize = Prizes.Of(entry.Type, entry.PassAmount);
        Cells[Free].Show(prize, entry.FreeAmount, PassCell.StateOf(entry.IsFreeCollected, isReached));
        Cells[Pass].Show(prize, entry.PassAmount, PassCell.StateOf(entry.IsPassCollected, isReached, hasPass));
    }

    void OnFreeRewardClaimed() => Press<EscortPassPopup>(Free, popup => popup.OnFreeRewardClaimed(data!));
    void OnPassRewardClaimed() => Press<EscortPassPopup>(Pass, popup => popup.OnPassRewardClaimed(data!));
}
