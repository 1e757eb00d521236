/*
 * Keeps the milestones of the active period and pays them out. RefreshProgressBars rebuilds
 * progressBars and the track from the manager, and UpdateDailyMissions then fills the final card
 * from the last bar, so they must run in that order. A press on the final card, or on a bar
 * through its callback, ends in OnAnyProgressBarRewardCollected.
 */
namespace Screens;

// The bar of points with its prizes, and the card of the last of them.
public sealed partial class MissionsPopup
{
    internal MilestoneTrack Track = null!;
    internal PointsCounter Points = null!;
    internal FinalPrizeCard FinalCard = null!;

    List<UIProgressBarDailyMissions> progressBars = [];

    internal void OnCollectLastRewardButtonPressed()
    {
        if (FinalCard.State == ClaimState.Ready) OnAnyProgressBarRewardCollected();
    }

    void RefreshProgressBars()
    {
        // A bar's index is also its place in Track.Stops and the index under which its reward is
        // marked as collected.
        progressBars = [.. Missions.GetProgressValues(ActiveType)
            .Select((value, index) => new UIProgressBarDailyMissions(ActiveType, value, index, OnAnyProgressBarRewardCollected))];

        int points = Missions.GetProgressValue(ActiveType);
        Track.Show(points, progressBars.ConvertAll(bar => bar.Milestone));
        Points.Show(points);
    }

    /// <summary>Brings the card of the last milestone up to date.</summary>
    void UpdateDailyMissions()
    {
        // Without milestones the card keeps what it showed before.
        if (progressBars is not [.., { Milestone: var last }]) return;
        FinalCard.Show(Missions.GetProgressValue(ActiveType), last.Points, last.IsTaken);
        FinalCard.About.Term = FinalCard.State switch
        {
            ClaimState.Ready => "missions.earned",
            ClaimState.Taken => "missions.over",
            _ => AboutTerm,
        };
        if (last.Prize is not { } prize) return;
        PrizeTile.ShowPicture(prize, FinalCard.Picture, LifeToken);
        FinalCard.Caption.Text = $"{CountConverter.XPrefix}{CountConverter.ToText(prize.Amount)}";
        if (prize is Prize.Chests { Chest: var chest })
            FinalCard.Caption.Text = $"{Texts.Translate($"key.{chest}")} {FinalCard.Caption.Text}";
    }

    /// <summary>Gives every milestone that is reached and not taken, whichever of them was pressed.</summary>
    void OnAnyProgressBarRewardCollected()
    {
        var pending = Missions.GetUnclaimedProgressRewards(ActiveType);
        if (pending.Count == 0) return;

        // Built into a list before the loop marks the milestones as collected.
        List<Prize> prizes = [.. Prizes.Merge(pending.Select(milestone => milestone.Reward.GetPrize()))];
        foreach (var (index, _) in pending)
        {
            Missions.SetProgressRewardCollected(index, ActiveType);
            Track.Stops[index].Claim.ShowTaking();
        }
        Prizes.Give(prizes, nameof(MissionManager));
        // Redraws track, card and tab marks from the new state before the gift popup opens; a
        // further press then finds nothing pending.
        OnMissionUpdated();
        GiftPopup.Show(prizes, from: null);
    }
}
