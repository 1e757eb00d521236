/*
 * Assembles the page once, hidden, around a Deathsplash that runs it. Build creates the splash
 * first, because the helpers and out variables fill its fields while the tree grows, and attaches
 * it to the finished overlay last. The usual panel and the free revive are alternatives under one
 * title. Within the panel, buttons and advice share three slots, so what lies in the same slot
 * must not be active together.
 */
namespace Screens;

/// <summary>The splash of a fallen robot: the countdown with its revives, the rewards, and the revive that is free.</summary>
static class DeathPage
{
    const float ButtonWidth = 700;

    /// <summary>The size of the countdown or the rewards, and of the buttons: side by side in a wide window.</summary>
    static readonly Vector2 Half = new(ButtonWidth, 460);

    public static SceneObject Build(BattleStage stage)
    {
        var splash = new Deathsplash
        {
            Context = stage.Outcome,
            ReviveCostConfig = Assets.Load<ReviveCostConfig>(GameTables.ReviveCosts),
            ReviveKey = "hud.revive",
            RewardKey = "hud.double",
            ReviveSound = "sounds/power-up",
            RewardSound = "sounds/reward",
            DefeatSound = "sounds/defeat",
        };
        // Built before the panel, because the flight of coins needs the icon of this counter as
        // its goal.
        var wallet = Ui.Row(Theme.Margin,
            Ui.Counter("icons/coin").As(out splash.CoinCounter).As(out var coins), Ui.Counter("icons/gem").As(out splash.GemCounter));
        var (spend, survive) = (Advice("hud.advice.spend"), Advice("hud.advice.survive"));
        // In a tall window the two halves stand one above the other, their centres 500 apart at a
        // height of 460, which leaves 40 between them. In a wide one they stand side by side, 744
        // apart at a width of 700, which leaves 44.
        var usual = Ui.Panel(Theme.Night).ByShape(tall => tall.Sized(820, 1240), wide => wide.Sized(1560, 780)).Holding(
            WaveTracker.Build().Across(Alignment.Top, 136, y: -Theme.Margin - Theme.Lift).As(out splash.WaveTrackerView),
            Ui.Box("Stage").Backed(Plates.Well()).Placed(new(new(0, 180), Half), new(new(-372, -88), Half)).Holding(
                Ui.Icon("icons/skull", 300).As(out var skull),
                Countdown().As(out ReviveCountdown countdown),
                Ui.Rewards(size: 200).Pinned(Alignment.Centre).As(out splash.LootContainerView),
                Ui.Flight("icons/coin", coins.Find("Icon")).As(out splash.CoinFlight)),
            Choices(splash, out var decline, out var leave).Holding(spend, survive)
                .Placed(new(new(0, -320), Half), new(new(372, -88), Half)));
        // The three lists keep apart what would overlap: decline and leave are captions on the
        // same button, spend and survive are lines in the same slot, and the skull lies where the
        // rewards do.
        splash.CountdownObjects = [decline];
        splash.PaidObjects = [leave, spend];
        splash.UnpaidObjects = [skull, survive];
        // This column replaces both the panel and the wallet, hence the two lists below: one for
        // the usual page, one for the gift.
        var free = Ui.Column(Theme.Margin,
            Ui.Icon("icons/revive", 340),
            Ui.Text("hud.revive.gift").Filling(),
            Ui.Button("hud.revive.free", Theme.Green).Wide(ButtonWidth).OnSpace()
                .Calls<Deathsplash>(death => death.ReviveFromTutorial())).Filling();
        (splash.DefaultObjects, splash.TutorialObjects) = ([usual, wallet], [free]);
        splash.CoinFlight.OneArrived.AddFixed(() => Audio.Play("sounds/coin"));

        var title = Ui.Label(size: Theme.HeadlineText - 8).Tinted(Theme.Bad).Sized(960, 220).As(out splash.TitleText)
            .With(new Arrival { FromScale = 1.8f, Seconds = 0.35f });
        // The timer gets the countdown that was built inside the panel, so this has to come after
        // it. The page stays inactive until someone activates it.
        return Ui.Overlay(Ui.Column(Theme.Gap, wallet, title, usual, free).With(new UiGroup()).As(out splash.Controls))
            .Named("Death").Inactive().Sounded("sounds/heartbeat").With(new ExistingPopup())
            .With(new GUITimerController { View = countdown }).As(out splash.GuiTimer).With(splash);
    }

    /// <summary>What to do next. It stands in the slot that the revive for gems has left.</summary>
    static SceneObject Advice(string term) => Ui.Text(term, Theme.BodyText + 4).Tinted(Theme.Sky).InSlot(1);

    /// <summary>The way out keeps its place, so that no other button moves under a finger that was late.</summary>
    static SceneObject Choices(Deathsplash splash, out SceneObject decline, out SceneObject leave)
    {
        // Both are made by hand before their buttons, so that the out arguments below can write
        // straight into their fields; each is then attached to the button it controls.
        var (ad, gems) = (new AdButton(), new ReviveWithGemsButton());
        (splash.AdButton, splash.ReviveGemsButton) = (ad, gems);
        var caption = Ui.Row(Ui.Label(size: Theme.ButtonText).As(out ad.AdText), Ui.Icon("icons/video", 80).As(out var video));
        ad.AdActiveElements = [video];

        // Slot 0 holds the advertisement and slot 1 the gems. Slot 2 holds three ways out, one
        // over the other: the exit with its two captions, the claim and the way to the garage.
        return Ui.Box("Choices").Holding(
            Ui.Button(Theme.Green, Theme.Radius, caption.Pinned(Alignment.Centre, y: 4)).Named("Advertisement").InSlot(0)
                .OnSpace().As(out ad.Button).With(ad),
            Ui.Button("hud.revive", Theme.Purple, Ui.Amount("icons/gem", size: Theme.ButtonText).Having(out gems.GemsAmountText)).InSlot(1)
                .As(out gems.Button).With(gems).Calls<Deathsplash>(death => death.ContinueForGemsButtonPressed()),
            Ui.Button("hud.noAds", Theme.Purple, textSize: Theme.BodyText).UnderPanel().As(out splash.SpecialOfferButton)
                .Calls<Deathsplash>(death => death.OnSpecialOfferPressed()),
            Ui.Button(Theme.Slate, Theme.Radius, decline = Caption("hud.leave"), leave = Caption("hud.toGarage")).Named("hud.leave")
                .InSlot(2).OnEscape().As(out splash.ExitButton).Calls<Deathsplash>(death => death.ExitButtonPressed()),
            WayOut("hud.claim").As(out splash.ClaimButton).Calls<Deathsplash>(death => death.GiveUp()),
            WayOut("hud.toGarage").As(out splash.ContinueButton).Calls<Deathsplash>(death => death.GiveUp()));
    }

    static SceneObject Caption(string term) => Ui.Text(term, Theme.ButtonText).Named("Caption").Stretched(Theme.Gap);

    /// <summary>
    /// Space works here as well as the keys that lead back. The exit button in the same slot hears
    /// only the latter, because space belongs to the advertisement while both are shown.
    /// </summary>
    static SceneObject WayOut(string term) => Ui.Button(term, Theme.Yellow).InSlot(2).OnSpace(Key.Escape, Key.PadEast);

    static SceneObject InSlot(this SceneObject button, int slot)
    {
        const float Height = 132;
        // Spreads three slots over the height of the half: (460 - 132) / 2 = 164, so they begin at
        // 0, -164 and -328, with 32 between them. The last ends at -460, exactly on the lower
        // edge; a fourth would fall outside.
        return button.Sized(ButtonWidth, Height).Anchored(Alignment.Top, y: -slot * (Half.Y - Height) / 2);
    }

    /// <summary>In the middle, although in a wide window the choices stand to one side.</summary>
    static SceneObject UnderPanel(this SceneObject button) =>
        button.Sized(460, 96).ByShape((it, wide) => it.Anchored(Alignment.Top, wide ? -372 : 0, -Half.Y - 96));

    static SceneObject Countdown()
    {
        const float Size = 360, Rim = 36;
        var countdown = new ReviveCountdown
        {
            Calm = Theme.Gold, Urgent = Theme.Red.Bottom, TickSound = "sounds/tick", BeatSound = "sounds/heartbeat",
        };
        // The layers are drawn in this order: the glow behind everything, a dark disc, the
        // coloured ring inset by Theme.Lift, and a face inset by Rim. The face has a radius of 180
        // - 36 = 144 and covers the middle of the ring's disc, so only a band of it remains
        // visible.
        var dial = Ui.Box("Countdown").Sized(Size).Holding(
            Ui.Image(Lights.Glow).Tinted(default).Sized(4 * Size).As(out countdown.Alarm),
            Ui.Image(Plates.Rounded(Size / 2)).Tinted(Theme.Ink).Stretched(),
            Ui.Image(Plates.Rounded(Size / 2 - Theme.Lift)).Stretched(Theme.Lift).As(out countdown.Ring),
            Ui.Image(Plates.Face(Theme.Night, Size / 2 - Rim, glossy: false)).Stretched(Rim),
            Ui.Label(size: 170).Sized(Size).As(out countdown.Seconds));
        // The ring is a full disc, so it has to be filled by angle to run around the dial.
        countdown.Ring.FillMethod = FillMethod.Round;
        return dial.With(countdown);
    }
}
