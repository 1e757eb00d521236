/*
 * Fills the view when it is activated and keeps the trophy progress in step with the language
 * while it is active. An edited name is stored through SetProfileName as soon as editing ends. The
 * handlers added in OnActivated are removed in OnDeactivated, and the two must stay paired.
 */
namespace Game;

/// <summary>The player's name, robot and level on the trophy road, at the top of the settings.</summary>
public sealed class ProfileView : Script
{
    const int LongestName = 20;

    public TextField NameField = null!;
    public Image ProfileImage = null!;
    public Label LevelText = null!, ProgressText = null!;

    /// <summary>Carries the progress text along the bar.</summary>
    public UiRect ProgressTag = null!;

    /// <summary>Hidden at the end of the road.</summary>
    public Slider TrophySlider = null!;

    public PathToGloryConfig TrophyRoad = null!;
    public RobotDataConfig Robots = null!;

    public void FocusProfileNameInput()
    {
        NameField.Activate();
        NameField.MoveCaretToEnd();
    }

    public void SetProfileName(string name)
    {
        NameField.Text = name.Trim();
        // Stores the field's text, so that the saved name is the trimmed one on display.
        CustomPlayerPrefs.SetString(GamePrefs.USER_NICKNAME, NameField.Text, isSaveImmediately: true);
    }

    public void RefreshProfileImage()
    {
        var robot = GarageManager.EquippedRobot;
        // A robot without an entry in the config leaves the picture as it was.
        if (Robots.Robots.TryGetValue(robot, out var look))
            ProfileImage.Sprite = AssetLoaderService.GetSpriteAsset(look.RobotSpriteReference);
    }

    public void RefreshTrophyProgress()
    {
        int trophies = PlayerProfile.GetModelController<PathToFameModelController>().TrophyCount;
        var (level, from, next, state) = TrophyStanding.Of(trophies, TrophyRoad.TrophyElements);
        LevelText.Text = $"{Texts.Translate("Level")} {level}";
        TrophySlider.Object.Active = state != TrophyRoadState.Finished;
        // The level is already written by now; the bar's fraction and text are left alone, as
        // there is no next goal to measure against.
        if (state == TrophyRoadState.Finished) return;
        // With 130 trophies between 100 and 200, the bar stands at 0.3 and the text reads
        // "30/100".
        TrophySlider.Fraction = Maths.InverseLerp(from, next, trophies);
        ProgressText.Text = $"{trophies - from}/{next - from}";
        var along = new Vector2(TrophySlider.Fraction, 0.5f);
        // Both anchors get the same point, so the tag moves along with the bar's end and is not
        // stretched.
        ProgressTag.SetAnchors(along, along);
    }

    protected override void OnActivated()
    {
        NameField.CharacterLimit = LongestName;
        NameField.Text = CustomPlayerPrefs.GetString(GamePrefs.USER_NICKNAME);
        NameField.EditEnded.Add(SetProfileName);
        // The level's caption is translated, so it must be written again in the new language.
        LocalizationItemManager.OnLanguageChanged += RefreshTrophyProgress;
        RefreshProfileImage();
        RefreshTrophyProgress();
    }

    protected override void OnDeactivated()
    {
        // A name that is still being typed is kept.
        NameField.EndEdit();
        // Must follow the end of the edit, or a name still being typed would not reach
        // SetProfileName.
        NameField.EditEnded.Remove(SetProfileName);
        LocalizationItemManager.OnLanguageChanged -= RefreshTrophyProgress;
    }
}
