/*
 * Shows the profile at the top of the lobby's settings and lets the player edit their name. Build
 * makes the tree and fills the view's fields; OnActivated then loads the saved name, the robot's
 * picture and the trophy progress. Ending an edit leads to SetProfileName, which saves at once,
 * and a change of language redraws the progress.
 */
namespace Screens;

/// <summary>The player's robot beside their name, level and way on the trophy road, at the top of the settings.</summary>
public sealed class ProfileView : Script
{
    const int LongestName = 20;

    const float PictureSize = 232, DetailsWidth = 584, EditSize = 92, TagWidth = 150, TagHeight = 60;

    internal TextField NameField = null!;
    Image profileImage = null!;
    Label levelText = null!, progressText = null!;

    /// <summary>Carries the progress text along the bar.</summary>
    UiRect progressTag = null!;

    /// <summary>Hidden at the end of the road.</summary>
    Slider trophySlider = null!;

    internal static SceneObject Build()
    {
        // The view is made before its tree, so that the out arguments can fill its fields while
        // the parts are built.
        var view = new ProfileView();
        var name = Ui.Row(gap: Theme.Gap / 2,
            Ui.TextField("settings.name").Named("Name").Wide(DetailsWidth - EditSize - Theme.Gap / 2).As(out view.NameField),
            Ui.IconButton("icons/pencil", Theme.Blue, EditSize).Calls<ProfileView>(it => it.FocusProfileNameInput()));
        return Ui.Row(
                Ui.Tile(Theme.Cyan, PictureSize, Ui.Icon(size: PictureSize * 0.8f).As(out view.profileImage)),
                Ui.Column(gap: Theme.Gap / 2,
                    name,
                    Ui.Label().Tinted(Theme.Sky).As(out view.levelText),
                    view.Trophies()))
            .Named("Profile").With(view);
    }

    protected override void OnActivated()
    {
        NameField.CharacterLimit = LongestName;
        NameField.Text = CustomPlayerPrefs.GetString(GamePrefs.USER_NICKNAME);
        Listen(NameField.EditEnded, SetProfileName);
        // The level's text is formatted in the language in use, so it has to be made again when
        // that changes.
        Listen(LocalizationItemManager.OnLanguageChanged, RefreshTrophyProgress);
        RefreshProfileImage();
        RefreshTrophyProgress();
    }

    // A name that is still being typed is kept.
    protected override void OnDeactivated() => NameField.EndEdit();

    void FocusProfileNameInput()
    {
        NameField.Activate();
        NameField.MoveCaretToEnd();
    }

    void SetProfileName(string name)
    {
        // The trimmed name goes back into the field first, so that what is shown and what is saved
        // agree: " Ann " becomes "Ann" in both.
        NameField.Text = name.Trim();
        CustomPlayerPrefs.SetString(GamePrefs.USER_NICKNAME, NameField.Text, isSaveImmediately: true);
    }

    void RefreshProfileImage() => ServiceLocator.GetManager<VehicleManager>()
        .GetRobotSpriteReference(GarageManager.EquippedRobot).SetLoadedSprite(profileImage, LifeToken);

    void RefreshTrophyProgress()
    {
        int trophies = TrophyManager.Road.TrophyCount;
        var (level, from, next, state) = ServiceLocator.GetManager<TrophyManager>().GetStanding();
        levelText.Text = Texts.Format("settings.level", level);
        trophySlider.Object.Active = state != TrophyRoadState.Finished;
        // The level is already written by now; the bar is hidden, so its fraction and text may
        // stay as they were.
        if (state == TrophyRoadState.Finished) return;
        // With from 100, next 300 and 150 trophies the bar is a quarter full and the text reads
        // "50/200".
        trophySlider.Fraction = Maths.InverseLerp(from, next, trophies);
        progressText.Text = $"{trophies - from}/{next - from}";
        // Both anchors are the same point, so the tag moves along its rail without being
        // stretched.
        var along = new Vector2(trophySlider.Fraction, 0.5f);
        progressTag.SetAnchors(along, along);
    }

    SceneObject Trophies()
    {
        var tag = Ui.Image(Plates.Face(Theme.Slate, TagHeight / 2)).Sized(TagWidth, TagHeight).Pinned(Alignment.Left).As(out progressTag)
            .Holding(Ui.Label(size: Theme.SmallText).Stretched(Theme.Lift, Theme.Lift, 0, Theme.Border).As(out progressText));
        // The rail is shorter than the bar, by 135 on one side and 75 on the other, which leaves
        // room for the tag's width and the trophy icon.
        return Ui.Bar(Theme.Yellow, height: 52).Wide(DetailsWidth - Theme.Gap).As(out trophySlider).Holding(
            Ui.Box("Rail").Stretched(TagWidth / 2 + TagHeight, TagWidth / 2, 0, 0).Holding(tag),
            Ui.Icon("icons/trophy").Pinned(Alignment.Left, x: Theme.Gap / 2));
    }
}
