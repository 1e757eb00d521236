/*
 * Builds the lobby card with the robot's portrait and level, and either the way to the next level
 * or a trophy row once the road is finished. Build creates the script and fills its fields while
 * laying out the parts, Way supplying the progress half, so every field is set before the script
 * runs. On activation it takes the trophy road and redraws, then again whenever the trophy count
 * or the language changes. The portrait's picture comes later, in OnStarted.
 */
namespace Screens;

/// <summary>The player's robot and level, the way to the next level, and what that will bring.</summary>
public sealed class ProfileButton : Script
{
    const float Width = 920, Height = 148, PortraitSize = 164, PrizeSize = 116;

    /// <summary>Room for the two lines that announce a robot.</summary>
    const float CaptionHeight = 64;

    internal Label LevelNumberOfPathToFame = null!, ProgressText = null!;

    /// <summary>Shows at the end of the road, in place of the way to the next level.</summary>
    internal SceneObject TrophyImage = null!;

    /// <summary>
    /// Exists before the layout does, because Way attaches it to the prize icon and then hands it
    /// the picture and label it is to fill.
    /// </summary>
    readonly UITrophyElementIncrease nextReward = new();
    SceneObject progressRoot = null!;
    Image image = null!;
    Slider progressBar = null!;
    PathToFameModelController road = null!;

    internal static SceneObject Build()
    {
        var profile = new ProfileButton();
        var portrait = Ui.Tile(Theme.Cyan, PortraitSize, Ui.Icon(size: PortraitSize * 0.8f).As(out profile.image)).Holding(
            Ui.PilotLevel(76, out profile.LevelNumberOfPathToFame).Pinned(Alignment.BottomRight, -44, 20));
        var end = Ui.Row(Ui.Icon("icons/trophy", PrizeSize), Ui.Title("lobby.champion", Theme.ButtonText))
            .Stretched(PortraitSize, 0, 0, 0).As(out profile.TrophyImage);
        // The mark depends only on whether any step of the trophy road is waiting, not on how
        // many.
        return Ui.Card(Theme.Night, profile.Way(), end, portrait.Anchored(Alignment.Left, -Theme.Lift), Ui.QuietIndicator())
            .Marked(mark => mark.SetText(ServiceLocator.GetManager<TrophyManager>().GetWaitingSteps().Count > 0))
            .Named("Profile").Sized(Width, Height + Theme.Lift).With(profile);
    }

    protected override void OnActivated()
    {
        // Must be set before the first update below, which reads the trophy count from it.
        road = TrophyManager.Road;
        Listen(road.OnTrophyCountChanged, UpdateTrophyProgress);
        Listen(LocalizationItemManager.OnLanguageChanged, () => UpdateTrophyProgress(0));
        UpdateTrophyProgress(0);
    }

    // By now the garage shows the robot of this screen.
    protected override void OnStarted()
    {
        // The selected robot is read once here, so a later selection does not change the portrait
        // through this method. The load is tied to the life of this script.
        var vehicles = ServiceLocator.GetManager<VehicleManager>();
        vehicles.GetRobotSpriteReference(vehicles.GetSelectedRobot()).SetLoadedSprite(image, LifeToken);
    }

    /// <summary>
    /// Redraws everything from the manager's present figures whatever the argument, which is why
    /// activation and a language change can pass 0.
    /// </summary>
    void UpdateTrophyProgress(int gained)
    {
        var trophies = ServiceLocator.GetManager<TrophyManager>();
        trophies.CalculateProgressValues();
        var (level, min, max, state) = trophies.GetStanding();
        LevelNumberOfPathToFame.Text = $"{level}";
        TrophyImage.Active = state == TrophyRoadState.Finished;
        // Exactly one of the two halves shows, since they share the space beside the portrait.
        progressRoot.Active = !TrophyImage.Active;
        // At the end of the road there is no next reward to look up, and the bar is hidden, so its
        // old values may stay.
        if (state == TrophyRoadState.Finished) return;

        // Progress counts from the start of the present level: with min 100, max 150 and 120
        // trophies the bar is at 0.4 and the text reads 20/50.
        progressBar.Fraction = Maths.InverseLerp(min, max, road.TrophyCount);
        ProgressText.Text = $"{road.TrophyCount - min}/{max - min}";
        nextReward.Initialize(trophies.GetSquadData()[level], LifeToken);
    }

    SceneObject Way()
    {
        var prize = Ui.Icon(size: PrizeSize).As(out Image picture).With(nextReward).Anchored(Alignment.Right, -Theme.Gap, 8)
            .Holding(Ui.Label(size: Theme.BodyText).Sized(PrizeSize + 2 * Theme.Gap, CaptionHeight)
                .Pinned(Alignment.Bottom, y: 16).As(out Label amount));
        (nextReward.IconImage, nextReward.AmountCount) = (picture, amount);
        // The inset of PrizeSize plus a margin keeps the bar clear of the prize at the right; the
        // line of text above it uses the same inset.
        var bar = Ui.Bar(Theme.Yellow).Stretched(Theme.Gap, PrizeSize + Theme.Margin, 68, 24).As(out progressBar).Holding(
            Ui.Label(size: Theme.BodyText + 2).Stretched(0, 0, 0, 2).As(out ProgressText),
            Ui.Icon("icons/trophy", 76).Pinned(Alignment.Left, x: 4));
        return Ui.Box("Way").Stretched(PortraitSize + 56, 0, 0, 0).As(out progressRoot).Holding(
            prize,
            Ui.Text("lobby.nextLevel", Theme.BodyText).Stretched(0, PrizeSize + Theme.Margin, 12, Height - 62),
            bar);
    }
}
