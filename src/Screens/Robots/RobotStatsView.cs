namespace Screens;

/// <summary>Damage per second, health and speed. A gain first stands beside the old number, then flows into it.</summary>
public sealed class RobotStatsView : Script
{
    /// <summary>For which a gain stands still.</summary>
    const float SnoozeDelaySeconds = 2;

    /// <summary>In which it is counted up.</summary>
    const float UpdateStatsDelaySeconds = 1;

    static readonly Vector2 TallTile = new(316, 240), WideTile = new(672, 146);

    internal RobotStatsElementView DamageView = null!, HealthView = null!, MovementSpeedView = null!;

    Vector3 shown, target;
    Tween? countUp;

    public static SceneObject Build()
    {
        var view = new RobotStatsView();
        var formats = Assets.Load<RobotViewStatsConfig>(GameTables.StatViews);
        return Ui.Grid(columns: 3, Vector2.One, Theme.Gap / 2,
                RobotStatsElementView.Build(formats.DamageViewData).As(out view.DamageView),
                RobotStatsElementView.Build(formats.HealthViewData).As(out view.HealthView),
                RobotStatsElementView.Build(formats.SpeedViewData).As(out view.MovementSpeedView))
            .InColumns(tall: (3, TallTile), wide: (1, WideTile)).With(view);
    }

    /// <summary>At once, whatever was being counted.</summary>
    public void ForceUpdateStats(RobotNameType robot)
    {
        countUp?.Kill();
        float multiplier = ServiceLocator.GetManager<VehicleManager>().GetRobotStats(robot).VisualDamageMultiplier;
        DamageView.Format = DamageView.Format with { Multiplier = multiplier };
        DamageView.Times = DamageStat.ShotsAtOnce(robot);
        Show(target = NumbersOf(robot));
        Promise(robot);
    }

    /// <summary>Counts on from the numbers that are shown.</summary>
    public void UpdateStats(RobotNameType robot)
    {
        countUp?.Kill();
        (var from, target) = (shown, NumbersOf(robot));
        DamageView.Times = DamageStat.ShotsAtOnce(robot);
        Show(from);
        ShowNext(default);
        countUp = Tweens.Of(this, () => from, Show, target, UpdateStatsDelaySeconds).Eased(Ease.Linear).Delayed(SnoozeDelaySeconds)
            .OnComplete(() =>
            {
                Show(target);
                Promise(robot);
            });
    }

    internal static Vector3 NumbersOf(RobotNameType robot) => NumbersOf(robot.GetCurrentCommonStats());

    internal static Vector3 NumbersAtNextLevel(RobotNameType robot) =>
        NumbersOf(robot.GetCommonStatsAtLevel(new RobotStanding(robot).Level + 1));

    /// <summary>What so many more levels add, in the numbers of the robot's page, and to all its shots together.</summary>
    internal static (string Damage, string Health) GainsOf(RobotNameType robot, int levels)
    {
        var gain = NumbersOf(robot.GetCommonStatsAtLevel(new RobotStanding(robot).Level + levels)) - NumbersOf(robot);
        var formats = Assets.Load<RobotViewStatsConfig>(GameTables.StatViews);
        float multiplier = ServiceLocator.GetManager<VehicleManager>().GetRobotStats(robot).VisualDamageMultiplier;
        return (Written(formats.DamageViewData.ViewFormat with { Multiplier = multiplier * DamageStat.ShotsAtOnce(robot) }, gain.X),
            Written(formats.HealthViewData.ViewFormat, gain.Y));

        static string Written(ViewFormat format, float number) =>
            $"+{format.GetFormattedValue(MathF.Round(number, RobotStatsElementView.GainDecimals))}";
    }

    /// <summary>Shows what the next level adds, while one can be bought.</summary>
    void Promise(RobotNameType robot) => ShowNext(new RobotStanding(robot).OffersLevel ? NumbersAtNextLevel(robot) - target : default);

    void ShowNext(Vector3 gain)
    {
        DamageView.ShowNext(gain.X);
        HealthView.ShowNext(gain.Y);
        MovementSpeedView.ShowNext(gain.Z);
    }

    static Vector3 NumbersOf(CommonStats stats) => new(stats.DamagePerShot / stats.RateOfFire, stats.Health, stats.MovementSpeed);

    void Show(Vector3 numbers)
    {
        shown = numbers;
        DamageView.UpdateText(shown.X, target.X - shown.X);
        HealthView.UpdateText(shown.Y, target.Y - shown.Y);
        MovementSpeedView.UpdateText(shown.Z, target.Z - shown.Z);
    }
}

/// <summary>One number of a robot, and beside it what is about to be added.</summary>
public sealed class RobotStatsElementView : Component
{
    const string UpgradeColor = "green";

    /// <summary>To which a gain is known: it is the difference of two numbers that are much larger.</summary>
    internal const int GainDecimals = 3;

    internal Label Text = null!;

    /// <summary>What the next level adds.</summary>
    internal Label NextText = null!;

    /// <summary>From the value of the rules to the number that the player reads.</summary>
    internal ViewFormat Format = new();

    /// <inheritdoc cref="StatViewData.Times"/>
    internal int Times = 1;

    public static SceneObject Build(StatHeaderViewData stat)
    {
        var view = new RobotStatsElementView { Format = stat.ViewFormat };
        return Ui.Image(Plates.Well()).Named(stat.NameKey).With(view).Holding(
            Ui.Icon(stat.IconReference).Placed(tall: new(new(0, 64), new(84)), wide: new(new(-250, 0), new(112))),
            Ui.Paragraph(stat.NameKey).Placed(
                tall: new(new(0, -80), new(296, 44), Alignment.Centre), wide: new(new(80, 38), new(480, 44), Alignment.Left)),
            Ui.Label(size: Theme.TitleText).As(out view.Text).Placed(
                tall: new(new(0, -18), new(296, 84), Alignment.Centre), wide: new(new(80, -24), new(480, 84), Alignment.Left)),
            Ui.Label(size: Theme.BodyText).Tinted(Theme.Good).As(out view.NextText).Placed(
                tall: new(new(96, 64), new(96, 60), Alignment.Left), wide: new(new(210, -24), new(220, 60), Alignment.Right)));
    }

    public void ShowNext(float gain)
    {
        string written = Format.GetFormattedValue(MathF.Round(gain, GainDecimals));
        NextText.Text = gain > 0 && written != "0" ? $"+{written}" : "";
    }

    public void UpdateText(float from, float add = 0)
    {
        var (number, gain) = (Format.GetFormattedValue(from), Format.GetFormattedValue(MathF.Round(add, GainDecimals)));
        number += StatViewData.WrittenTimes(Times);
        Text.Text = add > 0 && gain != "0" ? $"{number} <color={UpgradeColor}>+{gain}</color>" : number;
    }
}
