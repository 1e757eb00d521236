namespace Screens;

/// <summary>What the missions and the seven days are both made of; each brings its own colours and arrangement.</summary>
static class TaskBoard
{
    /// <summary>The height of the panel with the bar of points.</summary>
    public const float TrackHeight = 264;

    /// <summary>The height of the final prize in a tall window, where it is a banner.</summary>
    public const float BannerHeight = 336;

    /// <summary>Between the blocks of a board.</summary>
    public const float Gap = 16;

    const float RowHeight = 170, TallRowHeight = 160, RowGap = 10, RowIcon = 116, TileSize = 122;

    /// <summary>The usual sign of a board's points.</summary>
    const string UsualPoints = "icons/points";

    public static SceneObject List()
    {
        var list = Ui.List(RowGap);
        list.Find("Content")!.With(new EvenLetters());
        return list;
    }

    /// <summary>A task, framed in gold while it can be claimed.</summary>
    public static SceneObject Row(Swatch swatch, out TaskRow row, out RewardFocusView focus)
    {
        var task = Ui.TaskRow().ByShape((it, wide) => it.High(wide ? RowHeight : TallRowHeight)).As(out row);
        task.Require<Image>().Sprite = Plates.Panel(swatch);
        row.Icon.Object.Sized(RowIcon);
        row.Description.Object.ByShape((it, wide) => it.Require<Label>().Size = wide ? Theme.LabelText : Theme.BodyText);
        row.ClaimButton.Object.With(new Beckon { FirstBeat = 0.06f, SecondBeat = 0.04f });

        var frame = Ui.ReadyFrame().Stretched(0, 0, 0, Theme.Lift).Inactive();
        focus = new RewardFocusView { ClaimFlag = frame };
        task.Holding(frame).With(focus);

        // Whatever sticks out of the row lies over its frame.
        frame.ChildIndex = 0;
        return task;
    }

    /// <summary>The bar of points on a plate.</summary>
    /// <param name="stars">Belongs last on the page, so that the stars fly over all of it.</param>
    public static SceneObject Track(Swatch swatch, out MilestoneTrack track, out PointsCounter points, out SceneObject stars,
        string sign = UsualPoints)
    {
        var bar = Ui.Milestones(TileSize, sign).As(out track).Stretched(Theme.Gap, Theme.Gap, Theme.Gap, Theme.Lift);
        stars = Ui.Flight(sign, track.PointsText.Object.Parent).As(out UiParticles particles);
        points = new PointsCounter { Text = track.PointsText, Stars = particles, ArrivalSound = "sounds/tick" };
        return Ui.Panel(swatch).Named("Points").Holding(bar).With(points);
    }

    /// <summary>The final prize: a poster in a wide window, a banner in a tall one.</summary>
    /// <param name="timer">A <see cref="Timer"/>.</param>
    /// <param name="takeTerm">On the button of the prize.</param>
    public static SceneObject Poster(Swatch swatch, Sprite? picture, SceneObject caption, string aboutTerm, SceneObject timer,
        out FinalPrizeCard card, string sign = UsualPoints, string takeTerm = PriceButton.TakeTerm)
    {
        const float Picture = 520, BannerScale = 0.54f, BannerPicture = 310, PosterWords = 480;
        card = new FinalPrizeCard { Caption = caption.Require<Label>() };
        var showcase = Ui.Box("Showcase").Sized(Picture).Holding(
                Ui.Image(Lights.Rays).Tinted(swatch.Light.WithAlpha(0.6f)).Sized(Picture * 2.2f),
                TurningRays.Build(Theme.Gold).Inactive().As(out card.Aura),
                Ui.Image(Lights.Glow).Tinted(Colour.White.WithAlpha(0.55f)).Sized(Picture * 1.4f),
                Ui.Image(picture).Named("Picture").Sized(Picture).With(new Arrival()).As(out card.Picture))
            .ByShape(
                tall => tall.Pinned(Alignment.Left, x: BannerPicture / 2).Scaled(BannerScale),
                wide => wide.Pinned(Alignment.Centre, y: PosterWords / 2 - Theme.Gap).Scaled(1));

        var words = Ui.Column(gap: 0,
                Ui.Spacer(),
                caption.Tinted(Theme.Gold).Filling().ByShape((it, wide) => it.High(wide ? 140 : 60)),
                Ui.Text(aboutTerm, Theme.BodyText).Filling().ByShape((it, wide) => it.High(wide ? 128 : 84)).As(out card.About),
                Ui.Spacer(), PrizeState(card, sign, takeTerm), Ui.Spacer(),
                timer.Filling(),
                Ui.Spacer())
            .ByShape(
                tall => tall.Stretched(BannerPicture, Theme.Gap, Gap, Gap),
                wide => wide.Across(Alignment.Bottom, PosterWords, y: Theme.Gap, margin: Theme.Margin));
        var window = Ui.Box("Window").Stretched(Gap, Gap, Theme.Lift, Theme.Gap).With(new Mask());
        return Ui.Panel(swatch).Named("FinalPrize").Holding(window.Holding(showcase), words).With(card);
    }

    public static SceneObject Timer(string captionTerm, out Countdown countdown) =>
        Ui.Row(gap: Gap, Ui.Text(captionTerm, Theme.SmallText + 2), Ui.Countdown().As(out countdown)).Named("Timer").High(56);

    /// <summary>What the space bar means: a finished task, then a prize along the bar, then the tab behind which more waits.</summary>
    public static Button? FirstGift(IEnumerable<TaskRow> rows, IEnumerable<MilestoneStop> stops, IEnumerable<Component> tabs) =>
        rows.FirstOrDefault(row => row.State == ClaimState.Ready && row.Object.ActiveInScene)?.ClaimButton
        ?? stops.FirstOrDefault(stop => stop.Claim.State == ClaimState.Ready)?.Claim.Button
        ?? tabs.Select(tab => tab.Require<Button>()).FirstOrDefault(FocusSearch.Offers);

    public static SceneObject Tab(Swatch resting, Swatch chosen, out TabLook look, params SceneObject[] content)
    {
        look = new TabLook { Chosen = Ui.Image(Plates.Face(chosen, Theme.SmallRadius)).Named("Chosen").Stretched().Inactive() };
        var tab = Ui.Button(resting, Theme.SmallRadius, [look.Chosen, .. content]).With(look);
        tab.Find("Face")!.Require<Image>().Sprite = Plates.Face(resting, Theme.SmallRadius, glossy: false);

        // The ring of the focus lies above it.
        look.Chosen.ChildIndex = 0;
        return tab;
    }

    /// <summary>A strip of that width down the left or the right edge of its parent.</summary>
    public static SceneObject Down(this SceneObject strip, Alignment edge, float width)
    {
        float x = edge.Anchor.X;
        var rect = strip.Stretched().UiRect;
        rect.SetAnchors(new(x, 0), new(x, 1));
        rect.SetOffsets(new(-width * x, 0), new(width * (1 - x), 0));
        return strip;
    }

    /// <summary>Gives a page a ground of its own colour, and a header to match.</summary>
    public static SceneObject Grounded(this SceneObject page, Swatch ground, Swatch header)
    {
        page.Find("Header")!.Find("Panel")!.Require<Image>().Sprite = Plates.Panel(header);
        page.Find(Ui.Blocker)!.Require<Image>().Sprite = Plates.Wash(ground);
        return page;
    }

    /// <summary>Ends the page's counter of that name in a button.</summary>
    public static SceneObject WithPlus<T>(this SceneObject page, string counterName, Action<T> press) where T : class
    {
        const float Icon = 62, Width = 300;
        var counter = page.Find("Wallet")!.Find(counterName)!.Wide(Width);
        counter.InChildren<Label>(inactiveToo: true)!.Object.Stretched(Icon, Ui.PlusSize + 2 * Theme.Lift, 0, 2);
        counter.Holding(Ui.Plus()).Find("plus")!.Calls(press);
        return page;
    }

    static SceneObject PrizeState(FinalPrizeCard card, string sign, string takeTerm)
    {
        const float Width = 440, Height = 96;
        var state = Ui.Box("State").Sized(Width, Height).Holding(
            Pill(Ui.Amount(sign)).Having(out card.MissingText).As(out card.MissingMark),
            Pill(Ui.Row(gap: Theme.Lift, Ui.Icon("icons/check", 60), Ui.Text("price.taken"))).Inactive().As(out card.TakenMark),
            Ui.Button(takeTerm, Theme.Green).Named("TakeFinal").Stretched().Sounding("sounds/reward").Inactive()
                .With(new Beckon { FirstBeat = 0.1f, SecondBeat = 0.05f }).As(out card.CollectButton));
        card.CollectButton.Gives = true;
        return state;

        static SceneObject Pill(SceneObject content) =>
            Ui.Image(Plates.Well(Height / 2 - Theme.Lift)).Stretched(Theme.Lift).Holding(content.Pinned(Alignment.Centre));
    }
}
