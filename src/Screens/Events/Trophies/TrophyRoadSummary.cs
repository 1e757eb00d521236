namespace Screens;

/// <summary>Beside the trophy road: the player's trophies and level, and what there is to do.</summary>
public sealed class TrophyRoadSummary : Component
{
    public Label TrophiesText = null!, LevelText = null!, NewsText = null!;

    public void Refresh()
    {
        var trophies = ServiceLocator.GetManager<TrophyManger>();
        int held = PlayerProfile.GetModelController<PathToFameModelController>().TrophyCount, waiting = trophies.GetWaitingSteps().Count;
        var standing = trophies.GetStanding();
        TrophiesText.Text = $"{held}";
        LevelText.Text = Texts.Format("trophyRoad.level", standing.Level);
        NewsText.Text = waiting > 0 ? Texts.Format("trophyRoad.waiting", waiting)
            : standing.State == TrophyRoadState.Finished ? Texts.Translate("trophyRoad.finished")
            : Texts.Format("trophyRoad.missing", standing.Max - held);
    }
}
