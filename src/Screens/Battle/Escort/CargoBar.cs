namespace Screens;

/// <summary>The cargo's health on the HUD, with a star for each share of it that a goal of the mission asks for.</summary>
public sealed class CargoBar : Script, IBattleParticipant
{
    public CargoHolder CargoHolder = null!;
    public ActionKit.ProgressBar Bar = null!;
    /// <summary>Carries an <see cref="Image"/>.</summary>
    public Template StarTemplate = null!;
    public Colour LostColour = Colour.Black;

    readonly List<(float Share, Image Image)> stars = [];

    public void JoinBattle(BattleStart start)
    {
        CargoHolder.Cargo.HealthBar?.ProgressBar = Bar;
        CargoHolder.Cargo.HealthBar?.Initialise();

        var missions = ServiceLocator.GetManager<EscortModeManager>();
        foreach (var goal in missions.GetMission(missions.SelectedMissionIndex).Goals.OfType<CargoHealthMissionGoal>().Where(goal => goal.MinHealthPercentage > 0))
        {
            var star = Objects.Create<Image>(StarTemplate, Bar.Object);
            star.UiRect.AnchorMin = star.UiRect.AnchorMax = new(goal.MinHealthPercentage, 0.5f);
            stars.Add((goal.MinHealthPercentage, star));
        }
    }

    protected override void OnLateFrame(float dt)
    {
        foreach (var (share, image) in stars) image.Colour = Bar.Value > 0 && Bar.Value >= share ? Colour.White : LostColour;
    }
}
