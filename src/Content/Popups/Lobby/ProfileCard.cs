/*
 * Builds a row of the robot's picture and a column with the name field, the level and the trophy
 * bar. The ProfileView comes first because the As calls write the finished widgets into its
 * fields, and it is attached to the row at the end.
 */
using Game;

namespace Content;

/// <summary>The player's robot beside their name, level and trophies.</summary>
static class ProfileCard
{
    const float PictureSize = 232, DetailsWidth = 584;

    public static SceneObject Build()
    {
        var view = new ProfileView
        {
            TrophyRoad = Assets.Load<PathToGloryConfig>(GameTables.TrophyRoad),
            Robots = Assets.Load<RobotDataConfig>(GameTables.RobotLooks),
        };
        // One gap narrower than the name field above it; the text is stretched over the bar, so
        // the trophy does not push it aside.
        var trophies = Ui.Bar(Theme.Yellow, height: 52).Wide(DetailsWidth - Theme.Gap).As(out view.TrophySlider).Holding(
            Ui.Label(size: Theme.BodyText).Stretched(0, 0, 0, 2).As(out view.ProgressText),
            Ui.Icon("icons/trophy").Pinned(Alignment.Left, x: Theme.Gap / 2));
        return Ui.Row(
                Ui.Tile(Theme.Cyan, PictureSize, Ui.Icon(size: PictureSize * 0.8f).As(out view.ProfileImage)),
                Ui.Column(gap: Theme.Gap / 2,
                    Ui.TextField("settings.name").Named("Name").Wide(DetailsWidth).As(out view.NameField),
                    Ui.Label().Tinted(Theme.Sky).As(out view.LevelText),
                    trophies))
            .Named("Profile").With(view);
    }
}
