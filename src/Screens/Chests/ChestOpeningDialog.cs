/*
 * Puts together the scene tree of the chest opening and hands its parts to the scripts that move
 * them. Build makes the popup script, the card dealer and the white flash first, and the helpers
 * then fill the scripts' fields through out arguments while the tree grows. Their order counts:
 * Chest sets the dealer's ChestMouth, which Spotlight reads. Presses come back as calls on
 * ChestLootPopup.
 */
namespace Screens;

/// <summary>The opening of chests, on a stage of its own that fills the window.</summary>
static class ChestOpeningDialog
{
    /// <summary>The chest's size, and how far below the middle of the window lies the point that it shrinks towards.</summary>
    const float ChestSize = 820, StandDepth = 900;

    /// <summary>
    /// PreviewScale enlarges the spotlight's inner box, and with it both the card and the place it
    /// flies to.
    /// </summary>
    const float ButtonWidth = 430, ButtonHeight = 176, PreviewScale = 2.1f;

    /// <summary>Each chest shines in the colour of its key, or of its metal.</summary>
    public static readonly Dictionary<ChestType, Colour> Colours = new()
    {
        [ChestType.Wood] = Theme.Cyan.Bottom, [ChestType.Bronze] = Theme.Green.Top, [ChestType.Silver] = Theme.Sky,
        [ChestType.Gold] = Theme.Gold, [ChestType.Legendary] = Colour.Hex(0xFF9A3C),
    };

    public static SceneObject Build()
    {
        var script = new ChestLootPopup { ChestsDB = Assets.Load<ChestDBConfig>(GameTables.ChestPictures) };
        // One dealer serves three branches: Chest gives it the mouth, Table its rooms and grid,
        // Spotlight its preview. Table is where it gets attached to an object.
        var dealer = new CardDealer
        {
            CardTemplate = new(RewardCardView.Build), CardSize = RewardCardView.Size,
            SmallCardTemplate = new(RewardCardView.BuildSmall), SmallCardSize = RewardCardView.SmallSize,
        };
        // Unseen at alpha 0 until the lid opens; OpenFeedback then fades it from 0.7 back to 0.
        var flash = Ui.Image(Sprite.White).Stretched().With(new UiGroup { Alpha = 0 });

        // Arguments run from left to right, so dealer.ChestMouth is filled before Spotlight needs
        // it. In a tall window the wallet takes the middle of the top edge, so the title drops to
        // -140. The Start box stretches over the stage, so the press need not hit the chest.
        var content = Ui.Box("Opening").Stretched().Holding(
            Chest(dealer, flash.Require<UiGroup>()).As(out script.Chest),
            Table(dealer).As(out script.Dealer),
            Ui.Label(size: 84).Tinted(Theme.Gold).As(out script.Title)
                .ByShape((it, wide) => it.Across(Alignment.Top, 110, y: wide ? -Theme.Gap : -140, margin: Theme.Gap)),
            Ui.Wallet(Currency.Coins, Currency.Gems)
                .ByShape((it, wide) => it.Anchored(wide ? Alignment.TopRight : Alignment.Top, wide ? -Theme.Margin : 0, -Theme.Margin)),
            Ui.Text("chest.press", Theme.TitleText).As(out script.TextPressContinue)
                .ByShape((it, wide) => it.Across(Alignment.Bottom, 100, y: wide ? 90 : 300)),
            MoreButtons().As(out script.MoreButtons),
            Ui.Button("collected.ok", Theme.Green, textSize: 60).Named("Done").Sized(520, 152).As(out script.DoneButton)
                .ByShape((it, wide) => it.Pinned(Alignment.Bottom, wide ? 790 : 0, wide ? 190 : 130))
                .Calls<ChestLootPopup>(popup => popup.CloseScreen()),
            Ui.Box("Start").Stretched().With(new Button()).As(out script.StartAnimationButton)
                .Calls<ChestLootPopup>(popup => popup.PlayChestAnimation()),
            Spotlight(dealer),
            flash);
        script.BackButton = script.DoneButton;
        // The button is not interactable while it grows, and must not look grey meanwhile.
        script.DoneButton.Require<ButtonLook>().GreysWhenOff = false;

        var popup = Ui.Overlay(PopupType.ChestLootPopup, content, script).With(new PopupZoom());
        popup.Find(Ui.Blocker)!.Tinted(Colour.White).Require<Image>().Sprite = Plates.Wash(new(0x14173A, 0x30306E));
        // Set after Overlay, since nothing above gives the content an Arrival.
        content.Require<Arrival>().FromScale = 0.94f;
        return popup;
    }

    static SceneObject Chest(CardDealer dealer, UiGroup flash)
    {
        // ShowClosed looks colours up by chest type, so a type without an entry in the dictionary
        // throws.
        var burst = new ChestBurst { Colours = Colours };
        var confetti = Confetti();
        // The mouth hangs on the open image, so it sinks and shrinks with the chest, and the
        // preview's flight starts from there.
        var open = Ui.Icon(size: ChestSize).As(out burst.OpenImage).Holding(Ui.Box("Mouth").As(out dealer.ChestMouth));
        var chest = Ui.Box("Chest").Pinned(Alignment.Centre, y: StandDepth).Holding(
            RewardDialogs.Light(Theme.Gold).Sized(1700).Pinned(Alignment.Centre, y: -100).As(out burst.Rays),
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.7f)).Sized(1300).Pinned(Alignment.Centre, y: -100).As(out burst.Glow),
            Ui.Box("Glowlines").Pinned(Alignment.Centre, y: -200).With(Glowlines()).As(out burst.GlowlinesParticles),
            Ui.Icon(size: ChestSize).As(out burst.ClosedImage),
            open,
            confetti);
        // The two offsets cancel out: in a wide window the chest stands at -900 + 900 = 0, in a
        // tall one at 110. When Burst scales the stand to 0.7, the inner 900 counts as 630, so the
        // chest sinks by 270 as it shrinks. Change one offset without the other and the chest
        // leaves its place.
        var stand = Ui.Box("Stand").Holding(chest).ByShape((it, wide) => it.Pinned(Alignment.Centre, y: -StandDepth + (wide ? 0 : 110)));
        burst.Stand = stand.Transform;
        burst.ShakeFeedback = stand.Add(new FeedbackPlayer(new SoundFeedback("sounds/chest-rattle")));
        // FlyOpen plays these together as the open image replaces the closed one. The flash ends
        // at 0, as it began, so it is ready for the next chest.
        burst.OpenFeedback = stand.Add(new FeedbackPlayer(
            new SoundFeedback("sounds/chest-lid"),
            new SoundFeedback("sounds/chest"),
            new ParticlesFeedback(confetti.Require<ParticleEffect>()),
            new AlphaFeedback { Target = flash, From = 0.7f, To = 0, Seconds = 0.25f }));
        return stand.With(burst);
    }

    /// <summary>
    /// Lays out two areas for the cards, each with a place and a size for either window shape.
    /// FloodRoom is the larger: 1210 high against 790 in a tall window.
    /// </summary>
    static SceneObject Table(CardDealer dealer) => Ui.Box("Table").With(dealer).Holding(
        Ui.Box("Room").As(out dealer.Room).Placed(tall: new(new(0, 300), new(1050, 790)), wide: new(new(0, 190), new(2440, 760))),
        Ui.Box("FloodRoom").As(out dealer.FloodRoom)
            .Placed(tall: new(new(0, 90), new(1068, 1210)), wide: new(new(0, 70), new(2500, 960))),
        Ui.Box("Board").Holding(Ui.Grid(4, RewardCardView.Size, gap: 0).As(out dealer.Table)));

    /// <summary>
    /// Call it after Chest: the flight copies dealer.ChestMouth as its starting point while this is
    /// being built.
    /// </summary>
    static SceneObject Spotlight(CardDealer dealer)
    {
        var place = Ui.Box("Place");
        var card = RewardCardView.Build().As(out dealer.Preview).As(out AnimateAToBUi flight);
        (flight.PointA, flight.PointB) = (dealer.ChestMouth, place.Transform);
        var veil = Ui.Image(Sprite.White).Named("Veil").Tinted(Theme.Dimmer.WithAlpha(0.88f)).Stretched().Inactive()
            .With(new UiGroup()).As(out dealer.Veil)
            .Holding(RewardDialogs.Light(Theme.Gold).Sized(1700).As(out dealer.PreviewRays));
        // The veil stays outside the scaled box, so only the card and its landing place are
        // enlarged. Veil and card both start inactive.
        return Ui.Box("Spotlight").Stretched().Holding(veil, Ui.Box().Scaled(PreviewScale).Holding(place, card.Inactive()));
    }

    static SceneObject MoreButtons()
    {
        var more = new OpenMoreButtons();
        var one = Priced("One", Theme.Blue, Ui.Text("chest.openOne"), out var oneIcon, out more.OneChestPrice)
            .Calls<ChestLootPopup>(popup => popup.GenerateOnce());
        var ten = Priced("Ten", Theme.Yellow, Ui.Label().As(out more.OpenMoreText), out var tenIcon, out more.TenChestPrice)
            .Holding(Ui.Box("Discount").Sized(140, 64).Backed(Plates.Tile(Theme.Red)).Pinned(Alignment.TopRight, -56, 14)
                .Holding(Ui.Label("-10%", Theme.BodyText)).As(out more.DiscountObj))
            .Calls<ChestLootPopup>(popup => popup.GenerateTen());
        // A button of its own for a single key. Its price label is not handed to the script, so
        // the "1" set below stays.
        var lastKey = Priced("LastKey", Theme.Blue, Ui.Text("chest.openOne"), out var keyIcon, out var keyCount)
            .Calls<ChestLootPopup>(popup => popup.GenerateOnce());
        keyCount.Text = "1";
        // In the order one, ten, last key, so that the script can change the three icons together.
        more.PriceIcons = [oneIcon, tenIcon, keyIcon];
        // The pair and the single button have separate fields, so each can be switched alone. In a
        // wide window they mirror the Done button at 790; in a tall one they stand above it, at
        // 320 against 130.
        return Ui.Box("More").Holding(Ui.Row(one, ten).As(out more.KeysObject), lastKey.As(out more.OneKeyObj))
            .ByShape((it, wide) => it.Pinned(Alignment.Bottom, wide ? -790 : 0, wide ? 190 : 320))
            .With(new Arrival()).With(more);
    }

    /// <summary>
    /// The amount starts from a default, so its icon and label go back to the caller to be filled.
    /// </summary>
    static SceneObject Priced(string name, Swatch swatch, SceneObject caption, out Image icon, out Label price) =>
        Ui.Button(swatch, Theme.Radius,
                caption.Across(Alignment.Top, 60, y: -Theme.Gap / 2, margin: Theme.Gap),
                Ui.Amount(default, size: Theme.ButtonText).Pinned(Alignment.Bottom, y: 56).Having(out icon).Having(out price))
            .Named(name).Sized(ButtonWidth, ButtonHeight);

    /// <summary>
    /// Loops for as long as its object is active, which is how ChestBurst starts and stops it. At
    /// 16 a second, living 0.6 to 1.1 seconds, some 10 to 18 sparks are in the air.
    /// </summary>
    static ParticleEffect Glowlines() => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Cone, ConeAngle = 30, Radius = 240, PlaysWhenActivated = true, Loops = true,
        Rate = 16, Life = new(0.6f, 1.1f), StartSize = new(8, 16), StartSpeed = new(400, 800), Stretch = 0.08f,
    };

    /// <summary>
    /// One ring grows from 425 to 1700 within 0.45 seconds, over 3 x 22 = 66 chunks that keep their
    /// size for 70% of their life and then shrink to nothing. OpenFeedback gets the ring's effect
    /// alone; the chunks are its children and have no trigger of their own here.
    /// </summary>
    static SceneObject Confetti() => Ui.Box("Confetti")
        .With(new ParticleEffect
        {
            Look = ParticleLook.Ring, BurstCount = 1, Duration = 0.05f, Life = 0.45f, StartSize = 1700, Colour = Theme.Gold,
            SizeOverLife = Curve.Smooth([(0, 0.25f), (0.4f, 0.8f), (1, 1)]),
        })
        .Holding(new[] { Theme.Gold, Theme.Sky, Theme.Purple.Top }.Select(colour => Ui.Box().With(new ParticleEffect
        {
            Look = ParticleLook.Chunk, Shape = EmitterShape.Cone, ConeAngle = 60, Radius = 200, BurstCount = 22, Duration = 0.05f,
            Life = new(0.9f, 1.5f), StartSize = new(22, 42), StartSpeed = new(900, 2400), Spin = new(200, 600),
            Gravity = 2200, Drag = 1.6f, Colour = colour, SizeOverLife = Curve.Linear((0.7f, 1), (1, 0)),
        })));
}
