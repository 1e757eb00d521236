namespace Screens;

/// <summary>Greets the player, once for each start of the game, with all that one robot's chain gives.</summary>
public sealed class CheinOfferPopup : GUIPopup
{
    internal SpecialOfferButtonElement ButtonElement = null!;
    RobotNameType specifiedRobot;
    bool isUnwanted;

    public static SceneObject Build()
    {
        var popup = new CheinOfferPopup();
        var summary = SpecialOfferButtonElement.Build(out popup.ButtonElement, out var open);
        return Ui.Popup(PopupType.CheinOfferPopup, "chain.title", summary, popup, Theme.Purple).Widening(1700).Focusing(open);
    }

    /// <summary>Without a robot, or with one whose chain is finished, the daily robots are presented in turn.</summary>
    public void InitializeWithRobot(RobotNameType robot) => specifiedRobot = robot;

    public override void CloseButton_OnClick()
    {
        if (IsHidden) return;
        if (ServiceLocator.TryGetManager(out ProgressManager? progress)) progress.CanShowTreasurePopup = true;
        Hide();
    }

    protected override void OnCreated()
    {
        isUnwanted = !CustomPlayerPrefs.GetBool(GamePrefs.IS_GAME_RESTARTED_KEY, true);
        if (!isUnwanted) CustomPlayerPrefs.SetBool(GamePrefs.IS_GAME_RESTARTED_KEY, false, isSaveImmediately: true);
    }

    protected override void OnActivated()
    {
        base.OnActivated();
        Listen(SpecialOfferButtonElement.HidePopup, OnSpecialOfferButtonClicked);
    }

    protected override void OnStarted()
    {
        isUnwanted |= RobotChains.GetActiveRobots().Count == 0;
        if (!isUnwanted) ShowChainOffers();
        else foreach (var part in Object.Children) part.Active = false;
    }

    // A popup cannot be hidden while it enters, so an unwanted one stays unseen and keeps asking.
    protected override void OnFrame(float dt)
    {
        if (isUnwanted) Hide(delay: 0);
    }

    void OnSpecialOfferButtonClicked() => Hide();

    void ShowChainOffers()
    {
        var daily = DailyChainRobots.LoadOrDraw(required: specifiedRobot);
        var robot = daily.Contains(specifiedRobot) ? specifiedRobot : DailyChainRobots.After(DailyChainRobots.LastShown, daily);
        ButtonElement.FillRootWithOffers(robot, ServiceLocator.GetManager<VehicleManager>().GetRarity(robot));
        DailyChainRobots.LastShown = robot;
    }
}
