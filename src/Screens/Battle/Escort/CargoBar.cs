/*
 * Builds the cargo's health gauge and marks on it the shares of health that the selected mission's
 * goals require. Build creates the gauge with its icon and puts this script and a CargoAlarm on
 * it. JoinBattle then hands the gauge to the cargo's own health bar and creates the stars, which
 * OnLateFrame recolours from the gauge's value.
 */
namespace Screens;

/// <summary>The cargo's health on the HUD, with a star for each share of it that a goal of the mission asks for.</summary>
public sealed class CargoBar : Script, IBattleParticipant
{
    static readonly Template StarTemplate = new(() => Ui.Icon("icons/medal", 50));
    static readonly Colour LostColour = Theme.Ink.WithAlpha(0.6f);

    CargoHolder holder = null!;
    ProgressBar bar = null!;
    readonly List<(float Share, Image Image)> stars = [];

    /// <summary>Where the battles of lands show the wave.</summary>
    public static SceneObject Build(CargoHolder holder)
    {
        const float Height = 60, IconSize = 104;
        var cargo = new CargoBar { holder = holder };
        var icon = Ui.Icon("icons/cargo", IconSize).Pinned(Alignment.Left, x: -IconSize / 6);
        return Ui.Gauge(Theme.Cyan, Height, trails: true).Named("CargoBar").As(out cargo.bar)
            .ByShape(
                tall => tall.Wide(560).Pinned(Alignment.Top, x: IconSize / 4, y: -TopBar.SecondLine),
                wide => wide.Wide(620).Anchored(Alignment.TopLeft,
                    x: TopBar.BesideLevel + 0.6f * IconSize, y: Height / 2 - TopBar.OnlyLine))
            .Holding(icon).With(cargo).With(new CargoAlarm(holder, icon.Transform, well: Liquid(Theme.Cyan), hurt: Liquid(Theme.Red)));

        static Sprite Liquid(Swatch swatch) => Plates.Liquid(swatch, Height / 2 - Theme.Border);
    }

    public void JoinBattle(BattleStart start)
    {
        // The holder must have its cargo by now. A cargo without a health bar skips this line and
        // the next, but the stars are still made.
        holder.Cargo.HealthBar?.ProgressBar = bar;
        holder.Cargo.HealthBar?.Initialise();

        var missions = ServiceLocator.GetManager<EscortModeManager>();
        var goals = missions.GetMission(missions.SelectedMissionIndex).Goals.OfType<CargoHealthMissionGoal>();
        foreach (var goal in goals.Where(goal => goal.MinHealthPercentage > 0))
        {
            var star = Objects.Create<Image>(StarTemplate, bar.Object);
            // Both anchors meet in one point, so the star keeps its share of the width in either
            // layout: 0.5 puts it at 280 of 560 or 310 of 620.
            star.UiRect.AnchorMin = star.UiRect.AnchorMax = new(goal.MinHealthPercentage, 0.5f);
            stars.Add((goal.MinHealthPercentage, star));
        }
    }

    protected override void OnLateFrame(float dt)
    {
        // Reaching the share exactly is enough: for 0.5, a value of 0.5 leaves the star white and
        // 0.49 dims it. Nothing is remembered, so a bar that rises again relights it.
        foreach (var (share, image) in stars) image.Colour = bar.Value > 0 && bar.Value >= share ? Colour.White : LostColour;
    }
}
