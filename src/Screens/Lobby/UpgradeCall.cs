namespace Screens;

/// <summary>
/// Under the robot's name, what the player's coins make of it: how many levels they buy and what those add, on a button that leads there.
/// Until they buy one, how many are missing.
/// </summary>
public sealed class UpgradeCall : Script
{
    static readonly Vector2 Size = new(560, 172);

    /// <summary>A level or a star can be had now.</summary>
    internal SceneObject Ready = null!;

    /// <summary>A level is still being saved for.</summary>
    internal SceneObject Saving = null!;

    SceneObject gains = null!;
    Label title = null!, damage = null!, health = null!, nextLevel = null!, coins = null!;
    Slider savings = null!;

    /// <summary>For which the gains were reckoned.</summary>
    (RobotNameType Robot, int Level, int More) shown;

    internal static SceneObject Build()
    {
        var call = new UpgradeCall();
        var words = Ui.Column(gap: 2,
            Ui.Label(size: Theme.ButtonText).Filling().As(out call.title),
            Ui.Row(Gain("icons/swords", out call.damage), Gain("icons/heart", out call.health)).As(out call.gains));
        var ready = Ui.Button(Theme.Green, Theme.Radius, words.Stretched(Theme.Gap, Theme.Gap, Theme.Lift, Theme.Lift + Theme.Border))
            .Named("Upgrade").Stretched().Calls<LobbyScreen>(lobby => lobby.RobotButtonClicked());
        var saving = Ui.Column(gap: Theme.Lift,
            Ui.Label(size: Theme.BodyText).As(out call.nextLevel),
            Ui.Bar(Theme.Yellow, height: 56).Wide(440).As(out call.savings).Holding(
                Ui.Label(size: Theme.BodyText).Stretched(0, 0, 0, 2).As(out call.coins),
                Ui.Icon("icons/coin", 72).Pinned(Alignment.Left, x: 4)));
        call.title.Wraps = false;
        return Ui.Box("UpgradeCall").Sized(Size.X, Size.Y).With(call).Holding(
            ready.As(out call.Ready), saving.Stretched().As(out call.Saving));
    }

    internal void Show(RobotNameType robot)
    {
        // The guide leads a newcomer past all other levels, and what cannot be had yet must not be offered.
        Object.Active = !CurrentRun.IsTutorial;
        var standing = new RobotStanding(robot);
        int levels = ServiceLocator.GetManager<VehicleManager>().CountLevelsInReach();
        Ready.Active = levels > 0 || standing.CanPayStar;
        Saving.Active = !Ready.Active && standing.OffersLevel;
        gains.Active = levels > 0;
        title.Text = levels > 0 ? Texts.Format("lobby.upgrade", levels) : Texts.Translate("robot.star");

        int price = standing.LevelPrice;
        savings.Fraction = price > 0 ? Math.Clamp(Till.Balance(Currency.Coins) / (float)price, 0, 1) : 1;
        if (Saving.Active) coins.Text = $"{CountConverter.ToText(Till.Balance(Currency.Coins))}/{CountConverter.ToText(price)}";
        nextLevel.Text = Texts.Format("lobby.saving", standing.Level + 1);
        if (levels == 0 || shown == (robot, standing.Level, levels)) return;
        shown = (robot, standing.Level, levels);
        (damage.Text, health.Text) = RobotStatsView.GainsOf(robot, levels);
    }

    static SceneObject Gain(AssetRef<Sprite> icon, out Label amount) => Ui.Amount(icon, size: Theme.LabelText).Having(out amount);
}
