namespace Screens;

/// <summary>The player's robot and level, the way to the next level, and what that will bring.</summary>
public sealed class ProfileButton : Script
{
    public Image Image = null!;
    public Label LevelNumberOfPathToFrame = null!, ProgressText = null!;
    public Slider ProgressBar = null!;
    public UITrophyElementIncrease NextReward = null!;

    /// <summary>The first shows on the way, the second at the end of the road.</summary>
    public SceneObject ProgressRoot = null!, TrophyImage = null!;

    PathToFameModelController road = null!;

    protected override void OnActivated()
    {
        road = PlayerProfile.GetModelController<PathToFameModelController>();
        road.OnTrophyCountChanged += UpdateTrophyProgress;
        UpdateTrophyProgress(0);
    }

    // By now the garage shows the robot of this screen.
    protected override void OnStarted()
    {
        var vehicles = ServiceLocator.GetManager<VehicleManager>();
        vehicles.GetRobotSpriteReference(vehicles.GetSelectedRobot()).SetLoadedSprite(Image, LifeToken);
    }

    protected override void OnDeactivated() => road.OnTrophyCountChanged -= UpdateTrophyProgress;

    void UpdateTrophyProgress(int gained)
    {
        var trophies = ServiceLocator.GetManager<TrophyManger>();
        trophies.CalculateProgressValues();
        var (level, min, max, state) = trophies.GetStanding();
        LevelNumberOfPathToFrame.Text = $"{level}";
        TrophyImage.Active = state == TrophyRoadState.Finished;
        ProgressRoot.Active = !TrophyImage.Active;
        if (state == TrophyRoadState.Finished) return;

        ProgressBar.Fraction = Maths.InverseLerp(min, max, road.TrophyCount);
        ProgressText.Text = $"{road.TrophyCount - min}/{max - min}";
        NextReward.Initialize(trophies.GetSquadData()[level], level, LifeToken);
    }
}
