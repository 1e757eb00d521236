/*
 * Builds the popup for the break and wires it to one WaveCardsChoiceSpalsh. Build makes that
 * component first, then lays out a half with the report and a half with the ways on, while the As
 * and Having calls store the controls in its fields. Presses reach the component's public methods
 * through Calls. A FeedbackPlayer, started on activation, first stops touches on the controls and
 * lets them through again after the entrance time.
 */
namespace Screens;

/// <summary>The popup between two waves.</summary>
static class WaveBreak
{
    const float ButtonWidth = 784, WideWidth = 1660;

    /// <summary>Seconds for which it takes no press: the finger may still be firing.</summary>
    const float Entrance = 0.3f;

    public static SceneObject Build()
    {
        var splash = new WaveCardsChoiceSpalsh { RepairSound = "sounds/power-up" };
        var report = Ui.Column(Theme.Margin,
            Ui.Label(size: Theme.ButtonText).Filling().As(out splash.TitleText),
            WaveTracker.Build().As(out splash.WaveTrackerView),
            Ui.Rewards().Filling().Padded(Theme.Gap).Backed(Plates.Well()).As(out splash.LootContainer));
        // Both continue buttons listen to the space key; they do not compete, because
        // UpdateNoAdsUI shows one and hides the other.
        var ways = Ui.Column(Theme.Margin,
            Ui.Row(Ui.Icon("icons/heart", 92).As(out splash.HealthAnimatedImage), Ui.Bar(Theme.Green).Wide(660).As(out splash.HpSlider)),
            Ui.Column(Theme.Gap * 1.5f,
                Ui.Button("hud.repair", Theme.Green, Ui.Icon("icons/video", 80).As(out splash.AdsImageOnHealthButton)).Wide(ButtonWidth)
                    .As(out splash.HealthButton).Having(out splash.HealthButtonText)
                    .Calls<WaveCardsChoiceSpalsh>(pause => pause.RestoreHealthButton()),
                Ui.Button("startWave", Theme.Yellow).Wide(ButtonWidth).As(out splash.AdContinueButton).As(out Button next).OnSpace()
                    .Calls<WaveCardsChoiceSpalsh>(pause => pause.ContinueButton()),
                Ui.Button(Theme.Yellow, Theme.Radius,
                        Ui.Label(size: Theme.ButtonText).Stretched(Theme.Gap).As(out splash.ContinueButtonText))
                    .Named("PlainContinue").Sized(ButtonWidth, 132).As(out splash.PlainContinueButton).OnSpace()
                    .Calls<WaveCardsChoiceSpalsh>(pause => pause.ContinueButtonWithoutReward()),
                Ui.Button("hud.noAds", Theme.Purple).Wide(ButtonWidth).As(out splash.AdsButton)
                    .Calls<WaveCardsChoiceSpalsh>(pause => pause.AdsOfferButton())).With(new UiGroup()).As(out splash.Controls));

        // With closable false, leaving goes through the component's own buttons. The entrance runs
        // on unscaled time, so a slowed or stopped battle clock does not stretch its 0.3 seconds.
        return Ui.Popup(PopupType.WavesPopup, "hud.break", Ui.Halves(report, ways), splash, Theme.Green, closable: false)
            .Widening(WideWidth).Focusing(next)
            .With(new FeedbackPlayer(
                new InvokeFeedback(player => player.Require<WaveCardsChoiceSpalsh>().LockScroll()),
                new InvokeFeedback(player => player.Require<WaveCardsChoiceSpalsh>().UnblockCanvas()) { Delay = Entrance })
            { Unscaled = true, PlaysWhenActivated = true });
    }
}
