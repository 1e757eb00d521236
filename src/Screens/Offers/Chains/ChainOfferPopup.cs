namespace Screens;

/// <summary>Greets the player with all that one robot's chain gives. Where no chain has a step left, it leaves at once.</summary>
public sealed class ChainOfferPopup : GUIPopup
{
    internal SpecialOfferButtonElement ButtonElement = null!;
    RobotNameType specifiedRobot;

    public static SceneObject Build()
    {
        var popup = new ChainOfferPopup();
        var summary = SpecialOfferButtonElement.Build(out popup.ButtonElement, out var open);
        return Ui.Popup(PopupType.ChainOfferPopup, "chain.title", summary, popup, Theme.Purple).Widening(1700).Focusing(open);
    }

    /// <summary>Without a robot, or with one whose chain is finished, the daily robots are presented in turn.</summary>
    public void InitializeWithRobot(RobotNameType robot) => specifiedRobot = robot;

    public override void CloseButton_OnClick()
    {
        if (IsHidden) return;
        ServiceLocator.GetManager<OffersManager>().CanShowTreasurePopup = true;
        Hide();
    }

    protected override void OnCreated() =>
        CustomPlayerPrefs.SetBool(GamePrefs.IS_GAME_RESTARTED_KEY, false, isSaveImmediately: true);

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(SpecialOfferButtonElement.HidePopup, OnSpecialOfferButtonClicked);
    }

    protected override void OnStarted()
    {
        var daily = DailyChainRobots.LoadOrDraw(required: specifiedRobot);
        if (daily.Count == 0) return;
        var robot = daily.Contains(specifiedRobot) ? specifiedRobot : DailyChainRobots.After(DailyChainRobots.LastShown, daily);
        ButtonElement.FillRootWithOffers(robot, ServiceLocator.GetManager<VehicleManager>().GetRarity(robot));
        DailyChainRobots.LastShown = robot;
    }

    protected override void OnFrame(float dt)
    {
        if (ButtonElement.RobotName == RobotNameType.None) Hide();
    }

    void OnSpecialOfferButtonClicked() => Hide();
}
