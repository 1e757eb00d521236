/*
 * Lays out the player's picture, name field, level and trophy bar in one row driven by a single
 * ProfileView. The view gets its two tables first, then its controls as each is created, and is
 * attached last, when nothing it needs is missing. SettingsDialog puts this card at the top of the
 * lobby settings.
 */
namespace Screens;

/// <summary>The player's robot beside their name, level and trophies.</summary>
static class ProfileCard
{
    const float PictureSize = 232, DetailsWidth = 584, EditSize = 92, TagWidth = 150, TagHeight = 60;

    public static SceneObject Build()
    {
        var view = new ProfileView
        {
            TrophyRoad = Assets.Load<PathToGloryConfig>(GameTables.TrophyRoad),
            Robots = Assets.Load<RobotDataConfig>(GameTables.RobotLooks),
        };
        var tag = Ui.Image(Plates.Face(Theme.Orange, TagHeight / 2)).Sized(TagWidth, TagHeight).Pinned(Alignment.Left)
            .As(out view.ProgressTag)
            .Holding(Ui.Label(size: Theme.SmallText).Stretched(Theme.Lift, Theme.Lift, 0, Theme.Border).As(out view.ProgressText));
        // Field, gap and pencil add up to DetailsWidth exactly, so a change to EditSize is taken
        // from the field.
        var name = Ui.Row(gap: Theme.Gap / 2,
            Ui.TextField("settings.name").Named("Name").Wide(DetailsWidth - EditSize - Theme.Gap / 2).As(out view.NameField),
            Ui.IconButton("icons/pencil", Theme.Blue, EditSize).Calls<ProfileView>(profile => profile.FocusProfileNameInput()));
        // The rail is inset by half a tag at both ends, plus TagHeight on the trophy's side: 135
        // and 75 with the present sizes.
        var trophies = Ui.Bar(Theme.Yellow, height: 52).Wide(DetailsWidth - Theme.Gap).As(out view.TrophySlider).Holding(
            Ui.Box("Rail").Stretched(TagWidth / 2 + TagHeight, TagWidth / 2, 0, 0).Holding(tag),
            Ui.Icon("icons/trophy").Pinned(Alignment.Left, x: Theme.Gap / 2));
        return Ui.Row(
                Ui.Tile(Theme.Cyan, PictureSize, Ui.Icon(size: PictureSize * 0.8f).As(out view.ProfileImage)),
                Ui.Column(gap: Theme.Gap / 2,
                    name,
                    Ui.Label().Tinted(Theme.Sky).As(out view.LevelText),
                    trophies))
            .Named("Profile").With(view);
    }
}
