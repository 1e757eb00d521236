/*
 * Runs the island pass: it turns trophies into a rank, fills the rows from the pass entries and
 * pays out claims. RefreshPass is the centre, called while the rows unroll, after a purchase and
 * after a claim. A press goes from a cell through IslandPassElement to one of the claim methods
 * here, which meet in Claim; ClaimAll takes the same way for every reached entry. SetupTrophies
 * sets the rank that both the rows and ClaimAll compare levels with.
 */
using static Game.ServiceLocator;

namespace Screens;

/// <summary>The island pass, which the player knows as the pilot pass: three rewards for each level that the trophies reach.</summary>
public sealed class IslandPassPopup : PassPopup
{
    static readonly Swatch Lagoon = new(0x30BCF2, 0x1F4FA8);

    int currentRank;

    /// <summary>How far the trophies are on the way to the next rank, from 0 to 1.</summary>
    float towardsNext;

    protected override int RowCount => IslandPass.PassConfig.PassRewards.Count;

    /// <summary>
    /// An index into the entries that the base uses as a row index, so rows and entries must keep
    /// the same order. It is -1 when nothing is left.
    /// </summary>
    protected override int FirstUnclaimedIndex =>
        IslandPass.GetPassEntries()
            .FindIndex(entry => HasAvailable(entry, IslandPass.IsPassBought().Golden, IslandPass.IsPassBought().Epic));

    static IslandPassManager IslandPass => GetManager<IslandPassManager>();

    public static SceneObject Build() => new IslandPassPopup().Page(PopupType.IslandPassPopup, "pass.island", Lagoon,
        Emblem(), "icons/trophy", IslandPassElement.Lanes, IslandPassElement.Build);

    protected override void OnActivated()
    {
        base.OnActivated();
        var model = IslandPassManager.Pass;
        // Buying a track turns its pay-walled cells into available ones, so the rows have to be
        // drawn again.
        Listen(model.OnPassBought, RefreshPass);
    }

    public override void RefreshPass()
    {
        // Comes first, because the rows and the rail below read currentRank and towardsNext.
        SetupTrophies();
        var (entries, (golden, epic)) = (IslandPass.GetPassEntries(), IslandPass.IsPassBought());
        // Zip stops at the shorter list, so while the base is still adding rows only the first
        // entries are shown.
        foreach (var (row, entry) in Rows<IslandPassElement>().Zip(entries)) row.Initialize(entry, currentRank, golden, epic);
        // Position on the rail in rows: if the third entry is the last one reached and half the
        // way to the next rank is done, this gives 2 + 0.5 = 2.5. With no level reached it starts
        // from -1.
        Track.ShowProgress(entries.FindLastIndex(entry => entry.Level <= currentRank) + towardsNext);
        ShowOwnership(golden && epic);
    }

    public override void OnShowPassOffer() => GUIManager.ShowPopupOnce(PopupType.IslandPassOfferPopup);

    /// <summary>
    /// The flag is passed by ref, so Claim marks the entry itself and not a copy of the value.
    /// </summary>
    public void OnFreeRewardClaimed(IslandPassEntryData entry) => Claim(entry, ref entry.IsFreeCollected, entry.FreeReward);
    public void OnGoldenRewardClaimed(IslandPassEntryData entry) => Claim(entry, ref entry.IsGoldenCollected, entry.GoldenReward);
    public void OnEpicRewardClaimed(IslandPassEntryData entry) => Claim(entry, ref entry.IsEpicCollected, entry.EpicReward);

    protected override void ClaimAll()
    {
        var (golden, epic) = IslandPass.IsPassBought();
        // Only the rank and the ownership are checked here; Claim skips what is already collected.
        // FindAll returns a list of its own, apart from the one searched.
        foreach (var entry in IslandPass.GetPassEntries().FindAll(entry => entry.Level <= currentRank))
        {
            OnFreeRewardClaimed(entry);
            if (golden) OnGoldenRewardClaimed(entry);
            if (epic) OnEpicRewardClaimed(entry);
        }
    }

    void SetupTrophies()
    {
        var standing = GetManager<TrophyManager>().GetStanding();
        int done = TrophyManager.Road.TrophyCount - standing.Min;
        // Sets the slider, whose value is then read back as towardsNext, so the order matters.
        // With Min 100, Max 150 and 120 trophies, done is 20 of 50 and the slider gets 0.4; if Max
        // equals Min it gets 1.
        ShowStanding(standing.Level, done, standing.Max - standing.Min);
        (currentRank, towardsNext) = (standing.Level, ProgressSlider.Value);
    }

    void Claim(IslandPassEntryData entry, ref bool isCollected, PassReward reward)
    {
        if (isCollected) return;
        // Set before GiveReward, which outside of a joint claim refreshes the rows at once and
        // would otherwise show the cell as still available. It also makes a second claim of the
        // same reward return early.
        isCollected = true;
        IslandPass.UpdatePassProgress(entry);
        GiveReward(reward, "IslandPass");
    }

    /// <summary>
    /// Leaves the level out on purpose of the index above: an entry not yet reached counts too, as
    /// long as its track is owned.
    /// </summary>
    static bool HasAvailable(IslandPassEntryData entry, bool goldPass, bool epicPass) =>
        !entry.IsFreeCollected || (goldPass && !entry.IsGoldenCollected) || (epicPass && !entry.IsEpicCollected);

    /// <summary>The wings of the pilot's level under the trophies that raise it.</summary>
    static SceneObject Emblem() => Ui.Box().Holding(
        Ui.Icon("icons/wings", 600).Pinned(Alignment.Centre, y: 20), PosterPage.Emblem("icons/trophy", 290).Pinned(Alignment.Centre));
}

/// <summary>A level of the island pass: a free, a golden and an epic reward.</summary>
public sealed class IslandPassElement : PassElement
{
    internal static readonly PassLane[] Lanes = [PassLane.Free, PassLane.Golden, PassLane.Epic];

    const int Free = (int)PassType.Free, Golden = (int)PassType.Golden, Epic = (int)PassType.Epic;

    /// <summary>By track: the finer it is, the larger its heaps look.</summary>
    static readonly int[] PicturedCounts = [0, 10, 1000];

    /// <summary>
    /// Null until Initialize runs. Cells start out as Locked, and Press calls a claim only for an
    /// Available one, so the handlers below don't meet the null.
    /// </summary>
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

        // The picture and the number are independent: an epic reward of 5 is pictured as 1000 of
        // its kind, but 5 is written on it.
        void Show(int track, PassReward reward, bool isCollected, bool isOwned) =>
            Cells[track].Show(Prizes.Of(reward.Type, PicturedCounts[track]), reward.Amount,
                PassCell.StateOf(isCollected, isReached, isOwned));
    }

    void OnFreeRewardClaimed() => Press<IslandPassPopup>(Free, popup => popup.OnFreeRewardClaimed(data!));
    void OnGoldenRewardClaimed() => Press<IslandPassPopup>(Golden, popup => popup.OnGoldenRewardClaimed(data!));
    void OnEpicRewardClaimed() => Press<IslandPassPopup>(Epic, popup => popup.OnEpicRewardClaimed(data!));
}
