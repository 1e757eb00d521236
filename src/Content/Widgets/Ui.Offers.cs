using Game;

namespace Content;

// What shops and events are made of: prices, waits, and prizes to claim.
public static partial class Ui
{
    /// <summary>A clock and a <see cref="Game.Countdown"/>.</summary>
    public static SceneObject Countdown(float size = Theme.BodyText) =>
        Amount("icons/clock", size: size).Named("Countdown").Having(out Label label).With(new Countdown { Label = label });

    /// <summary>A heading with an <see cref="Content.AdTitle"/>.</summary>
    public static SceneObject AdTitle() => Text(Content.PriceButton.StationTerm, Theme.BodyText).With(new AdTitle());

    /// <summary>A <see cref="PriceButton"/>, blank until its script says what it asks for.</summary>
    /// <param name="swatch">In place of green, for a gift that is no plain gain.</param>
    public static SceneObject PriceButton(float width = 352, float height = 124, Swatch? swatch = null)
    {
        float radius = MathF.Min(Theme.Radius, MathF.Round(height / 3)), text = MathF.Round(height * 0.4f);
        var view = new PriceButton
        {
            CaptionSize = text,
            GiftFace = Plates.Face(swatch ?? Theme.Green, radius),
            PayFace = Plates.Face(Theme.Yellow, radius),
            ShortFace = ShortFace(radius),
            AdFace = Plates.Face(Theme.Blue, radius),
            CoinIcon = Load("icons/coin"),
            GemIcon = Load("icons/gem"),
            EnergyIcon = Load("icons/energy"),
            AdIcon = Load("icons/video"),
            GiftIcon = Load("icons/gift"),
            ClockIcon = Load("icons/clock"),
            DoneIcon = Load("icons/check"),
        };

        // As in a plain button, the caption gives way when room is short, but leaves spare room to the spacers.
        var line = Row(gap: 0,
            Spacer(),
            Icon(size: text * 1.35f).As(out view.Icon),
            Label(size: text).Padded(new Padding(Theme.Lift, Theme.Lift, 0, 0)).Filling().Flexible(1e-6f).As(out view.Caption),
            Spacer());
        var lines = Column(gap: text * -0.1f,
            Label(size: text * 0.62f).High(text * 0.75f).Filling().Inactive().As(out view.Heading),
            line.High(text * 1.14f).Filling());
        var button = Button(Theme.Green, radius, lines.Stretched(Theme.Gap / 2, Theme.Gap / 2, 1.5f * Theme.Lift, Theme.Lift));
        view.Caption.Wraps = false;
        return button.Named("Price").Sized(width, height).Having(out view.Face, "Face").As(out view.Button).With(view);

        static Sprite Load(AssetRef<Sprite> icon) => Assets.Load(icon);
    }

    /// <summary>Gives any other button its <see cref="PriceLook"/>. Whoever knows the price only later tells it that.</summary>
    public static SceneObject Priced(this SceneObject button, out PriceLook look, Price? price = null)
    {
        var face = button.Find("Face")!.Require<Image>();

        // Energy comes back by itself, so it may be spent in a calm row of presses.
        button.Require<Button>().Costs = price is not { Currency: Currency.Energy };
        return button.With(look = new PriceLook
        {
            Face = face, PayFace = face.Sprite!, ShortFace = ShortFace(Theme.Radius), Price = price,
            Amounts = [.. button.AllInChildren<Label>().Where(label => label.Object.Parent!.Name == "Amount")],
        });
    }

    /// <summary>The price button of an offer of the store, with a <see cref="GemsOfferGUIElement"/>.</summary>
    public static SceneObject OfferButton(float width = 352, float height = 124, Label? count = null, Swatch? swatch = null) =>
        PriceButton(width, height, swatch).Named("Offer").As(out PriceButton button)
            .With(new GemsOfferGUIElement { Button = button, CountText = count });

    /// <summary>Lies along the rim of whatever larger than a tile can be taken now: a task, a gift, a step of a road.</summary>
    public static SceneObject ReadyFrame(float radius = Theme.Radius) => Image(Plates.Outline(radius)).Named("Ready").Tinted(Theme.Gold);

    /// <summary>A prize with a <see cref="ClaimView"/>; it is a button too.</summary>
    public static SceneObject Claim(float size = 168, Swatch? swatch = null)
    {
        float radius = Theme.SmallRadius, mark = size * 0.36f;
        var view = new ClaimView { TakeSound = "sounds/reward" };

        // The ring of the focus lies outside the gold of a prize that is ready, in which it would be lost.
        const float Rim = 10, Ring = Rim + 2 * Theme.Border;
        var light = Image(Plates.Outline(radius + Ring)).Stretched(-Ring).With(new UiGroup { Alpha = 0 });
        var face = Box().Stretched().Holding(
            Image(Plates.Rounded(radius + Rim)).Named("Ready").Tinted(Theme.Gold).Stretched(-Rim).Inactive().As(out view.ReadyMark),
            PrizeTile(size, swatch).As(out view.Tile),
            Icon("icons/lock", mark).Pinned(Alignment.TopRight, -mark / 3, -mark / 3).As(out view.LockedMark),
            TakenCover(radius, checkSize: size * 0.46f).As(out view.TakenMark),
            light);
        view.ReadyMark.Holding(Image(Lights.Glow).Tinted(Theme.Gold).Sized(size * 1.9f))
            .With(new Beckon { FirstBeat = 0.08f, SecondBeat = 0.05f });
        var claim = Sinking(face, light.Require<UiGroup>()).Named("Claim").Sized(size).As(out view.Button).With(view);
        claim.Require<ButtonLook>().GreysWhenOff = false;
        return claim;
    }

    /// <summary>A <see cref="RewardTrack"/>: rows that scroll up and down over a rail.</summary>
    /// <param name="row">Builds one row, which is made as wide as the track.</param>
    /// <param name="railAt">From 0, the left edge of the rows, to 1, the right one.</param>
    public static SceneObject Track(Func<SceneObject> row, float rowHeight, float railAt = 0.5f)
    {
        const float RailWidth = 40;
        var track = new RewardTrack { RowTemplate = new(() => row().High(rowHeight).Filling()) };
        var fill = Image(Plates.Wash(Theme.Yellow)).Named("Fill").Stretched(Theme.Border).Inactive();
        var rail = Image(Plates.Well(RailWidth / 2)).Named("Rail").Stretched().Holding(fill);
        float end = Theme.Gap + rowHeight / 2;
        rail.UiRect.SetAnchors(new(railAt, 0), new(railAt, 1));
        rail.UiRect.SetOffsets(new(-RailWidth / 2, end), new(RailWidth / 2, -end));
        var content = Column(rail, Column().Named("Rows").Padded(new Padding(0, 0, Theme.Gap, Theme.Gap)).Filling().As(out track.Rows));
        var scroll = Scroll(content).Named("Track");
        track.RailFill = fill.UiRect;
        track.Snap = new ScrollRectSnap { ContentRect = content.UiRect, ViewportRect = scroll.UiRect };
        return scroll.With(track.Snap).With(track);
    }

    /// <summary>A <see cref="MilestoneTrack"/>, as wide as its column.</summary>
    /// <param name="points">The sign of what fills it.</param>
    public static SceneObject Milestones(float tileSize = 132, string points = "icons/points")
    {
        const float Height = 230, Star = 132, BarLevel = -58;
        var view = new MilestoneTrack { StopTemplate = new(Stop) };
        var bar = Bar(Theme.Yellow, value: 0).Across(Alignment.Centre, 48, y: BarLevel).As(out view.Bar);
        return Box("Milestones").High(Height).Filling().Holding(
                Box().Stretched(Star * 0.7f, tileSize * 0.6f, 0, 0).Holding(bar, Box("Stops").Stretched().As(out view.StopRoot)),
                Icon(points, Star).Anchored(Alignment.Left, y: BarLevel + 10)
                    .Holding(Label(size: Theme.BodyText).Stretched(Theme.Lift, Theme.Lift, 12, 0).As(out view.PointsText)))
            .With(view);

        SceneObject Stop()
        {
            var stop = new MilestoneStop();
            return Box("Stop").Sized(tileSize, Height).Holding(
                    Claim(tileSize).Pinned(Alignment.Centre, y: BarLevel + 40 + tileSize / 2).As(out stop.Claim),
                    Badge("", Theme.Night).Pinned(Alignment.Centre, y: BarLevel).Having(out stop.PointsText))
                .With(stop);
        }
    }

    /// <summary>A <see cref="Content.TaskRow"/>, for a <see cref="List"/>. Its buttons are named "Claim" and "Go".</summary>
    public static SceneObject TaskRow()
    {
        const float Height = 184, ButtonWidth = 220, ButtonHeight = 104;
        var view = new TaskRow();
        var progress = Bar(Theme.Green, value: 0, height: 48).Filling().As(out view.Bar)
            .Holding(Label(size: Theme.BodyText).Stretched().As(out view.ProgressText));
        var text = Column(gap: Theme.Lift,
            Label(size: Theme.BodyText).Aligned(Alignment.Left).High(78).Filling().As(out view.Description),
            progress);
        var action = Box().Sized(ButtonWidth, ButtonHeight).Holding(
            Button(Content.PriceButton.TakeTerm, Theme.Green, textSize: Theme.BodyText).Named("Claim").Stretched().Sounding("sounds/reward")
                .As(out view.ClaimButton),
            Button("task.go", Theme.Blue, textSize: Theme.BodyText).Named("Go").Stretched().As(out view.GoButton),
            Tile(Theme.Green, 88, "icons/check").As(out view.TakenMark));
        view.ClaimButton.Gives = view.GoButton.IsOnlyByChoice = true;
        return Row(Icon("icons/flag", 96).As(out view.Icon), text.Wide(0).Flexible(), PrizeTile(128, Theme.Night).As(out view.Tile), action)
            .Named("Task").High(Height).Padded(new Padding(Theme.Gap, Theme.Gap, 0, Theme.Lift)).Backed(Plates.Panel(Theme.Slate))
            .With(new UiGroup()).As(out view.Fading).With(view);
    }

    /// <summary>Darkens the cell of a reward that is taken, and ticks it off. Inactive at first.</summary>
    public static SceneObject TakenCover(float radius, float checkSize) =>
        Image(Plates.Rounded(radius)).Named("Taken").Tinted(Theme.Ink.WithAlpha(0.6f)).Stretched().Inactive()
            .Holding(Tile(Theme.Green, checkSize, "icons/check").Pinned(Alignment.Centre, y: checkSize * 0.27f)
                .With(new Arrival { FromScale = 2 }));

    /// <summary>The face of a button that asks for more than the player has.</summary>
    public static Sprite ShortFace(float radius) => Plates.Face(Theme.Night, radius, glossy: false);
}
