/*
 * Builds the popup of a paused battle from the stage's outcome and spawns. The controllers are
 * made first, because the layout then writes its texts, buttons and containers straight into their
 * fields through As(out ...). Only at the end are they attached to the page, which is returned
 * inactive.
 */
using ActionKit;
using Game;

namespace Content;

/// <summary>The splash of a paused battle.</summary>
static class PausePage
{
    public static SceneObject Build(BattleStage stage)
    {
        var (cards, view) = (new PauseAppliedCardsController(), new PauseAppliedCardsView());
        (cards.Config, cards.View) = (Assets.Load<CardAbilityConfig>(GameTables.Cards), view);
        var splash = new PauseSplash { Context = stage.Outcome, SpawnContext = stage.Spawns, AppliedAbilities = cards };

        // The continue button also answers to the keys that pause, and to PadEast, so the key that
        // opened the page can close it.
        var content = Ui.Column(Theme.Margin,
            Ui.Label(size: Theme.ButtonText).Tinted(Theme.Gold).Filling().As(out splash.LocationTitleText),
            WaveTracker.Build().As(out splash.WaveTrackerView),
            Ui.Column(Theme.Margin,
                    HeldCards.Row(CardType.Weapon, slotSize: 124).As(out view.WeaponAbilitiesContainer),
                    HeldCards.Row(CardType.Supply, slotSize: 124).As(out view.SupplyAbilitiesContainer))
                .Filling().Padded(new Padding(Theme.Gap, Theme.Gap, Theme.Gap, Theme.Margin)).Backed(Plates.Well()).With(view),
            Ui.Column(
                Ui.Button("hud.continue", Theme.Green).Wide(784).Sounding(default).As(out Button resume)
                    .Calls<PauseSplash>(pause => pause.ContinueButtonPressed())
                    .With(new ButtonKeys { Keys = [.. ButtonKeys.Pause().Keys, Key.PadEast] }),
                Ui.Row(
                    Ui.Button("hud.settings", Theme.Blue, textSize: Theme.LabelText).Sounding(default)
                        .Calls<PauseSplash>(pause => pause.OnSettingsButtonPressed()),
                    Ui.Button("hud.giveUp", Theme.Red, textSize: Theme.LabelText).Sounding(default)
                        .Calls<PauseSplash>(pause => pause.GiveUpButtonPressed()).As(out splash.GiveUpButton))));

        var page = Ui.Popup("hud.pause", content, closable: false).Inactive().Sounded("sounds/popup-open");
        // Needs the page that Ui.Popup has made, and the button that the layout above has put into
        // resume; focus starts there.
        page.Require<FocusScope>().First = resume;
        // The buttons name PauseSplash only by its type, so the splash must be attached for their
        // calls to reach it.
        return page.With(new ExistingPopup()).With(cards).With(splash);
    }
}
