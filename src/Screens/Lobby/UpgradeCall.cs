using static Game.RobotNameType;

namespace Screens;

/// <summary>
/// Under the robot's name, what makes the player stronger at once, on a button that leads there: gear and chests that cost nothing,
/// then levels for coins, a star for cards, a talent, a reward that waits, another of the robots, or the best chest for gems. With a
/// reward, and while there is nothing, how many coins the next level still needs.
/// </summary>
public sealed class UpgradeCall : Script
{
    /// <summary>How many times stronger another robot must be to be called: a smaller lead may change with the next level.</summary>
    const float ClearLead = 1.1f;

    static readonly Vector2 Size = new(560, 172);

    /// <summary>There is such a thing now.</summary>
    internal SceneObject Ready = null!;

    /// <summary>A level is still being saved for.</summary>
    internal SceneObject Saving = null!;

    SceneObject gains = null!, cost = null!;
    Label title = null!, damage = null!, health = null!, gems = null!, nextLevel = null!, coins = null!, missing = null!;
    Slider savings = null!;

    /// <summary>Goes to where it can be had.</summary>
    Action lead = null!;

    static VehicleManager Vehicles => ServiceLocator.GetManager<VehicleManager>();

    internal static SceneObject Build()
    {
        var call = new UpgradeCall();
        var words = Ui.Column(gap: 2,
            Ui.Label(size: Theme.ButtonText).Filling().As(out call.title),
            Ui.Row(Gain("icons/swords", out call.damage), Gain("icons/heart", out call.health)).As(out call.gains),
            Gain("icons/gem", out call.gems).As(out call.cost),
            Ui.Label(size: Theme.BodyText).Filling().As(out call.missing));
        var ready = Ui.Button(Theme.Green, Theme.Radius, words.Stretched(Theme.Gap, Theme.Gap, Theme.Lift, Theme.Lift + Theme.Border))
            .Named("Upgrade").Stretched().Calls<UpgradeCall>(it => it.lead());
        var saving = Ui.Column(gap: Theme.Lift,
            Ui.Label(size: Theme.BodyText).As(out call.nextLevel),
            Ui.Bar(Theme.Yellow, height: 56).Wide(440).As(out call.savings).Holding(
                Ui.Label(size: Theme.BodyText).Stretched(0, 0, 0, 2).As(out call.coins),
                Ui.Icon("icons/coin", 72).Pinned(Alignment.Left, x: 4)));
        call.title.Wraps = call.missing.Wraps = false;
        return Ui.Box("UpgradeCall").Sized(Size.X, Size.Y).With(call).Holding(
            ready.As(out call.Ready), saving.Stretched().As(out call.Saving));
    }

    internal void Show(RobotNameType fighter)
    {
        // The guide leads a newcomer past all other levels, and what cannot be had yet must not be offered.
        Object.Active = !PlayerProgress.IsTutorial;
        var (standing, levels) = (new RobotStanding(fighter), Vehicles.CountLevelsInReach());
        if (EquipmentScreen.HasGain) Call(Texts.Translate("lobby.gear"), static () => Navigation.State = GameState.Equipment);
        else if (ChestKeys.HasAny) CallToChests(Texts.Translate("lobby.chest"));
        else if (levels > 0) Call(fighter, Texts.Format("lobby.upgrade", levels), RobotStatsView.GainsOf(fighter, levels));
        else if ((standing.CanPayStar ? fighter : RobotScreen.LimitLifter) is not None and var starred)
            Call(starred, Texts.Translate("robot.star"));
        else if (TalentsPopup.CanRaise)
            Call(Texts.Translate("lobby.talent"), static () => GUIManager.ShowPopupOnce(PopupType.TalentsPopup));
        else if (InParents<LobbyScreen>()!.Reward is { } reward)
        {
            Call(Texts.Translate("lobby.reward"), () => reward.OnClick(default));
            missing.Object.Active = standing.OffersLevel;
        }
        // Who likes his own robot better would never hear of what is free behind this.
        else if (Vehicles.UnlockedRobots.MaxBy(StrengthOf) is var best && StrengthOf(best) > ClearLead * StrengthOf(fighter))
        {
            string name = ServiceLocator.GetManager<LocalizationItemManager>().VehicleRobotNameTitle(best);
            Call(best, Texts.Format("lobby.stronger", name), (Lead(StatType.Damage), Lead(StatType.Health)));

            string Lead(StatType stat) => $"{Read(stat, best) - Read(stat, fighter):+0;−0}";
        }
        else if (ChestOpening.PriceOf(ChestType.Legendary, 1) is var chest && Till.CanPay(chest))
        {
            CallToChests(ChestType.Legendary.GetTitle());
            gems.SetConvertedValue(chest.Amount);
            cost.Active = true;
        }
        else Ready.Active = false;
        Saving.Active = !Ready.Active && standing.OffersLevel;

        int price = standing.LevelPrice;
        savings.Fraction = price > 0 ? Math.Clamp(Till.Balance(Currency.Coins) / (float)price, 0, 1) : 1;
        coins.Text = $"{CountConverter.ToText(Till.Balance(Currency.Coins))}/{CountConverter.ToText(price)}";
        nextLevel.Text = Texts.Format("lobby.saving", standing.Level + 1);
        missing.Text = $"{nextLevel.Text}: {coins.Text}";
    }

    void CallToChests(string words) => Call(words, static () => GUIManager.ShowPopupOnce(PopupType.ShopPopup));

    void Call(RobotNameType robot, string words, (string Damage, string Health)? gain = null) => Call(words, () =>
    {
        Navigation.State = GameState.SelectVehicle;
        ServiceLocator.GetManager<GarageManager>().UpdateGarageVehicle(robot);
    }, gain);

    void Call(string words, Action lead, (string Damage, string Health)? gain = null)
    {
        (this.lead, title.Text) = (lead, words);
        Ready.Active = true;
        (gains.Active, cost.Active, missing.Object.Active) = (gain is not null, false, false);
        (damage.Text, health.Text) = gain ?? default;
    }

    /// <summary>What it deals until it falls. Damage counts once more: who kills faster meets fewer.</summary>
    static float StrengthOf(RobotNameType robot) => MathF.Pow(Read(StatType.Damage, robot), 2) * Read(StatType.Health, robot);

    /// <summary>The number that the player reads.</summary>
    static float Read(StatType stat, RobotNameType robot) => RobotStatsContext.GetStat(stat).GetStatViewData(robot).Total;

    static SceneObject Gain(AssetRef<Sprite> icon, out Label amount) => Ui.Amount(icon, size: Theme.LabelText).Having(out amount);
}
