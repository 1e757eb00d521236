/*
 * Presents one robot's chain as a stage with the robot, a row of summed rewards, a button and a
 * day timer. Build only lays out the parts; FillRootWithOffers then supplies the robot and rarity,
 * which RefreshOffers and the open button read later. When the timer reports the end of a day, the
 * rewards are summed again for the same rarity.
 */
namespace Screens;

/// <summary>Sums up a robot's chain, one cell for each kind of reward, and leads to its page.</summary>
public sealed class SpecialOfferButtonElement : Script
{
    static readonly Template Gift = new(UIElementOfferButton.Build);

    RobotShowcase showcase = null!;
    OfferDayTimer timer = null!;
    SceneObject gifts = null!;
    RarityType rarity;

    /// <summary>The page is about to open: whatever popup holds such a button closes.</summary>
    public static Signal HidePopup { get; } = new();

    internal RobotNameType RobotName { get; private set; }

    /// <param name="open">Leads to the chain's page.</param>
    public static SceneObject Build(out SpecialOfferButtonElement summary, out Button open)
    {
        summary = new();
        var stage = RobotShowcase.BuildStage(out summary.showcase, out var figure, out var name).High(680);
        figure.Pinned(Alignment.Centre, y: -40).Scaled(0.9f);
        name.Across(Alignment.Top, 110, y: -Theme.Gap, margin: Theme.Margin);
        var chain = Ui.Column(Theme.Margin,
            Ui.Text("chain.greeting", Theme.ButtonText).Filling(),
            Ui.Row().High(184).With(new StaggeredEntry()).As(out summary.gifts),
            Ui.Button("chain.open", Theme.Yellow).Named("Open").Sized(560, 148).With(new Beckon { FirstBeat = 0.06f, SecondBeat = 0.04f })
                .Calls<SpecialOfferButtonElement>(it => it.OnButtonOpenClicked()).As(out open),
            OfferDayTimer.Build(out summary.timer).High(64).Filling());
        return Ui.Halves(stage, chain).With(summary);
    }

    /// <summary>
    /// The robot and rarity are stored first because RefreshOffers takes both from the fields, not
    /// from arguments.
    /// </summary>
    public void FillRootWithOffers(RobotNameType robotNameType, RarityType rarityType)
    {
        RobotName = robotNameType;
        rarity = rarityType;
        showcase.Show(RobotName);
        RefreshOffers();
        timer.Enabled = true;
        timer.UpdateTimerState();
    }

    protected override void OnActivated()
    {
        Listen(timer.DayEnded, RefreshOffers);
        // Without a robot there is nothing to count down for, so the timer rests until
        // FillRootWithOffers enables it.
        timer.Enabled = RobotName != RobotNameType.None;
        if (timer.Enabled) timer.UpdateTimerState();
    }

    void OnButtonOpenClicked()
    {
        // A press during the closing of the surrounding popup is dropped. Outside any popup the
        // test does not match, and the press counts.
        if (Object.InParents<GUIPopup>() is { IsHidden: true }) return;
        HidePopup.Raise();
        SpecialOfferPopup.Open(RobotName);
    }

    void RefreshOffers()
    {
        // The sums depend on the rarity alone; the robot only affects how a cell shows its reward.
        var sums = ServiceLocator.GetManager<OffersManager>().GetAggregatedRewards(rarity);
        foreach (var (cell, (type, sum)) in gifts.KeepChildren<UIElementOfferButton>(sums.Count, Gift).Zip(sums))
            cell.InitializeElement(type, sum, RobotName);
    }
}
