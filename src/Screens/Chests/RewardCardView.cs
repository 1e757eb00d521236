/*
 * Assembles reward cards in two sizes and wires the components that drive them. Build creates
 * CardUI and CardTurn, lets the object tree fill their fields through As(out ...), and puts both
 * on the root with an AnimateAToBUi, from where a caller takes them with As again. The flight has
 * no end points until Table sets them, so a card that is to fly must pass through Table with its
 * own flight. No state is kept between calls.
 */
namespace Screens;

/// <summary>
/// A reward card with its back, its light and its sparks: a <see cref="CardUI"/>, a <see cref="CardTurn"/> and an
/// <see cref="AnimateAToBUi"/>.
/// </summary>
static class RewardCardView
{
    /// <summary>A small card has little but a picture and a name, which stays readable when many cards share the table.</summary>
    public static readonly Vector2 Size = new(280, 372), SmallSize = new(280, 296);

    const float Picture = 176, PlainPicture = 200, PictureY = 34, Indent = 16;
    /// <summary>
    /// Measured from the centre, upwards: the small picture reaches from 148 + 50 - 80 = 118 to 278
    /// of the 296 units, which leaves the strip below it to the name.
    /// </summary>
    const float SmallPicture = 160, SmallPictureY = 50;

    public static SceneObject Build() => Build(isSmall: false);

    public static SceneObject BuildSmall() => Build(isSmall: true);

    /// <summary>
    /// Both components must exist before the tree, whose As calls write into them. Layout and
    /// Emblem take Size.X for either kind, which holds only while both sizes are 280 wide.
    /// </summary>
    static SceneObject Build(bool isSmall)
    {
        var size = isSmall ? SmallSize : Size;
        var card = new CardUI
        {
            IsSmall = isSmall,
            LegendaryBack = Face(Theme.Yellow), EpickBack = Face(Theme.Purple), RareBack = Face(Theme.Blue),
            UncommonBack = Face(Theme.Green), CommonBack = Face(Theme.Steel),
        };
        // Suspense and sparks grow with the rarity, from 0 and 8 for common to 0.9 and 40 for
        // legendary. Plain and common have no omen sound, as they have no suspense to fill.
        var turn = new CardTurn
        {
            Plain = new(Back(Theme.Slate), Theme.Sky.WithAlpha(0.3f), 0, Sparks: 6, default, "sounds/turn-plain"),
            Rarities = new Dictionary<RarityType, CardTurn.Look>
            {
                [RarityType.Common] = new(Back(Theme.Steel), Theme.Pale.WithAlpha(0.35f), 0, Sparks: 8, default, "sounds/turn-plain"),
                [RarityType.Rare] = Look(Theme.Blue, "rare", suspense: 0.3f, sparks: 14),
                [RarityType.Epic] = Look(Theme.Purple, "epic", suspense: 0.55f, sparks: 24),
                [RarityType.Legendary] = Look(Theme.Yellow, "legendary", suspense: 0.9f, sparks: 40),
            },
        };
        var body = Ui.Box("Body").Stretched().Holding(
            Ui.Image(Face(Theme.Steel)).Inactive().As(out card.BackOfRobot),
            Layout(Theme.Slate, isSmall, out card.CardImage).As(out card.CardImageObj),
            Layout(Theme.Blue, isSmall, out card.RobotImage).As(out card.RobotRoot).As(out card.BackOfRobotImage).Inactive()
                .Holding(Ui.Icon("icons/card", 64).Pinned(Alignment.BottomLeft, isSmall ? 46 : 54, isSmall ? 154 : 52)),
            Layout(Theme.Steel, isSmall, out card.EquipmentImage).As(out card.EquipmentRoot).As(out card.EquipmentRootImage).Inactive(),
            Ui.Label(size: 34).Across(Alignment.Top, 44, y: -Indent, margin: Indent).As(out card.KindText),
            Ui.Label(size: 36).Across(Alignment.Bottom, 74, y: 82, margin: Indent).As(out card.NameText),
            Ui.Label(size: 40).Tinted(Theme.Gold).Across(Alignment.Bottom, 48, y: 28, margin: Indent + Theme.Border).As(out card.AmountText),
            Ui.Label(size: 52).Anchored(Alignment.Right, -Indent, PictureY - 44).Inactive().As(out card.EquipmentText),
            Ui.Image(Back(Theme.Slate)).Named("Back").Stretched().Holding(Emblem()).As(out turn.Back));
        // Has to follow the tree, because it rearranges labels and a picture that exist only now.
        // On a large card just the plain picture grows, from 176 to 200; those of robots and
        // equipment keep the size from Layout.
        if (isSmall) GiveRoomToTheName(card);
        else card.CardImage.Object.Sized(PlainPicture).Pinned(Alignment.Centre, y: 14);
        turn.Body = body.Transform;

        // Glow, trail and sparks are siblings of the body, so they do not turn or shrink with
        // turn.Body.
        var root = Ui.Box("RewardCard").Sized(size.X, size.Y).Holding(
            Ui.Image(Lights.Glow).Sized(size.X * 1.7f, size.Y * 1.6f).As(out turn.Glow),
            Ui.Box("Trail").With(Trail()).As(out card.TrailObject),
            Ui.Box("Sparks").With(Sparks()).As(out turn.Sparks),
            body);
        var dealt = root.Add(new FeedbackPlayer(new SoundFeedback("sounds/card-deal")));
        return root.With(card).With(turn)
            .With(new AnimateAToBUi { Subject = root.Transform, FlipSide = turn.Back.Object, SpawnCardFeedback = dealt });
    }

    /// <summary>The card in its place, and the two ends of its flight there.</summary>
    public static SceneObject Table(SceneObject card, AnimateAToBUi flight)
    {
        // The flight starts 372 units below the centre, for a small card too.
        var (from, to) = (Ui.Box("From").Pinned(Alignment.Centre, y: -Size.Y), Ui.Box("To"));
        (flight.PointA, flight.PointB) = (from.Transform, to.Transform);
        // Both ends share the card's parent, so moving or scaling the table keeps the flight in
        // proportion.
        return Ui.Box("Table").Holding(from, to, card);
    }

    /// <summary>The colours of a rarity; slate for what has none.</summary>
    public static Swatch SwatchOf(RarityType? rarity) => rarity switch
    {
        RarityType.Legendary => Theme.Yellow,
        RarityType.Epic => Theme.Purple,
        RarityType.Rare => Theme.Blue,
        null => Theme.Slate,
        _ => Theme.Steel,
    };

    static Sprite Face(Swatch swatch) => Plates.Tile(swatch);

    /// <summary>
    /// Leaves out the top colour of the swatch, which Look uses for the light.
    /// </summary>
    static Sprite Back(Swatch swatch) => Plates.Panel(new(swatch.Bottom, swatch.Shade), Theme.SmallRadius);

    /// <summary>
    /// The name picks two sounds: "rare" needs both sounds/omen-rare and sounds/turn-rare.
    /// </summary>
    static CardTurn.Look Look(Swatch swatch, string name, float suspense, int sparks) =>
        new(Back(swatch), swatch.Top, suspense, sparks, $"sounds/omen-{name}", $"sounds/turn-{name}");

    static SceneObject Layout(Swatch swatch, bool isSmall, out Image picture)
    {
        float level = isSmall ? SmallPictureY : PictureY;
        var face = Ui.Image(Face(swatch)).Stretched().Holding(
            Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.8f)).Sized(Size.X - Indent).Pinned(Alignment.Centre, y: level),
            Ui.Icon(size: isSmall ? SmallPicture : Picture).Pinned(Alignment.Centre, y: level).As(out picture));
        // The well spans 22 to 82 from the bottom and frames the amount, which lies at 28 to 76;
        // the name begins at 82.
        return isSmall ? face : face.Holding(Ui.Image(Plates.Well(20)).Across(Alignment.Bottom, 60, y: 22, margin: Indent));
    }

    // The colour of the plate tells the rarity.
    static void GiveRoomToTheName(CardUI card)
    {
        const float NameSize = 42, AmountSize = 56, NameHeight = 108;
        card.KindText.Object.Active = false;
        (card.NameText.Size, card.AmountText.Size) = (NameSize, AmountSize);
        // Name and amount get the same strip, 16 to 124 from the bottom, so only one of them can
        // be readable at a time.
        foreach (var text in new[] { card.NameText, card.AmountText })
            text.Object.Across(Alignment.Bottom, NameHeight, y: Indent, margin: Indent / 2);
        card.EquipmentText.Object.Anchored(Alignment.Right, -Indent / 2, SmallPictureY - 40);
    }

    /// <summary>
    /// The rays are 280 - 48 = 232 wide and so fit the outline of both sizes: even the small one is
    /// 240 by 244.
    /// </summary>
    static SceneObject Emblem() => Ui.Image(Plates.Outline(18)).Tinted(Colour.White.WithAlpha(0.55f)).Stretched(20, 20, 20, 32).Holding(
        Ui.Image(Lights.Rays).Sized(Size.X - 3 * Indent),
        Ui.Label("?", 150));

    /// <summary>
    /// Loops from activation on, so it has to be stopped through card.TrailObject. About 120 * 0.2
    /// = 24 particles live at once.
    /// </summary>
    static ParticleEffect Trail() => new()
    {
        Look = ParticleLook.Glow, PlaysWhenActivated = true, Loops = true, Rate = 120, Radius = 50,
        Life = 0.2f, StartSize = new(60, 130), Colour = Theme.Gold,
    };

    /// <summary>
    /// A burst of 0.05 seconds from a ring just inside the card's half width of 140. Unlike the
    /// trail it is not set to play on activation; CardTurn holds it, and the looks carry the spark
    /// counts.
    /// </summary>
    static ParticleEffect Sparks() => new()
    {
        Look = ParticleLook.Spark, Shape = EmitterShape.Ring, Radius = 130, Duration = 0.05f, Life = new(0.35f, 0.7f),
        StartSize = new(8, 16), StartSpeed = new(500, 1200), Drag = 4, Stretch = 0.05f,
    };
}
