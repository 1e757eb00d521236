/*
 * Builds the page of the escort event, and the star of a goal for other screens as well. Build
 * joins the poster, the attempts and a grid for the missions, whose cells come later from the
 * template Stage. Each part creates its script first and fills the script's fields while its
 * objects are laid out, so that the scripts can later change what is shown without searching for
 * it.
 */
namespace Screens;

/// <summary>The escort: the cargo, the attempts and the pass on a poster, and beside or under it the missions.</summary>
static class EscortDialog
{
    public static readonly Swatch Canyon = new(0xF08A3A, 0x8C2F3C);

    const int StarCount = 3;

    /// <summary>The lands through which the missions lead.</summary>
    static readonly string[] Routes = ["forest", "desert", "graveyard", "arctic", "inferno", "city"];

    static readonly Swatch Cell = new(0x8A4858, 0x5C2E48);
    /// <summary>
    /// The sizes of a mission's cell in two and in three columns. The offsets in Stage are measured
    /// for them: the play button ends 152 below the centre of the tall cell, whose edge is at 174,
    /// and 264 below that of the wide one, whose edge is at 297. A smaller cell needs new offsets.
    /// </summary>
    static readonly Vector2 TallCell = new(504, 348), WideCell = new(544, 594);

    public static SceneObject Build()
    {
        // Stage is passed as a method, not called, so every cell made from the template gets a
        // script and objects of its own.
        var script = new EscortEventPopup { StageTemplate = new(Stage) };
        var lines = Ui.Column(gap: Theme.Gap / 2,
            PosterPage.Sentence("escort.about"),
            Attempts(),
            Ui.Button("pass.escort", Theme.Blue, Ui.Icon("icons/shield")).Sized(PosterPage.LineWidth, 120).Sounding(default)
                .Calls<EscortEventPopup>(popup => popup.EscortPassButton_OnClick()));
        // The grid starts out with the tall cells, and the second placement changes both the size
        // of the cells and the number of columns.
        var stages = Ui.Grid(2, TallCell, Theme.Gap).Named("Stages").With(new StaggeredEntry()).As(out script.StageRoot)
            .Placed(new(default, TallCell, Columns: 2), new(default, WideCell, Columns: 3));
        var content = PosterPage.Build(Canyon, PosterPage.Emblem("icons/cargo"), lines, Ui.Box().Holding(stages));
        return Ui.Page(PopupType.EscortEventPopup, "event.escort", content, script, Theme.Orange).Toned(Canyon);
    }

    static SceneObject Attempts()
    {
        // The view is attached to the well before its fields are filled; they are set by the
        // As(out ...) calls within the same expression.
        var view = new EscortEventAttemptsView();
        return Ui.Image(Plates.Well(Theme.Radius)).Named("Attempts").Sized(PosterPage.LineWidth, 148).With(view).Holding(
            Ui.Column(gap: 0,
                Ui.Row(Ui.Text("escort.attempts"), Ui.Label(size: 64).Tinted(Theme.Gold).As(out view.AttemptsText)),
                Ui.Row(gap: Theme.Gap / 2,
                    Ui.Text("escort.next", Theme.BodyText).Tinted(Theme.Pale),
                    Ui.Countdown().As(out view.ReplenishTime)).As(out view.ReplenishTimeRoot))
                .Pinned(Alignment.Centre, y: Theme.Border));
    }

    static SceneObject Stage()
    {
        const float Ring = 10;
        // The pictures keep the order of Routes, so index 0 is the forest and index 5 the city.
        // Reordering the names changes which land an index shows.
        var view = new EscortStageElement { RoutePictures = [.. Routes.Select(land => (AssetRef<Sprite>)$"lands/{land}/island")] };
        var title = Ui.Row(gap: Theme.Lift,
            Ui.Icon(size: 100).As(out view.RoutePicture),
            Ui.Label(size: Theme.ButtonText).As(out view.StageText));
        // Star also adds a goal to the view as the sequence is read, so one pass gives three stars
        // and three goals in the same order. Reading it twice would add six.
        var stars = Ui.Row(gap: 0, Enumerable.Range(0, StarCount).Select(_ => Star(view))).Named("Stars");
        // Coins and gems stand below each other in the tall cell, with one column, and side by
        // side in the wide one, with two.
        var pending = Ui.Grid(1, default, 0, Reward("icons/coin", out view.Coins), Reward("icons/gem", out view.Gems))
            .Aligned(Alignment.Centre);
        // The check mark lies where the pending rewards are, and the lock where the play button
        // is, in both placements; move one and the other must follow. The gold outline reaches 10
        // beyond the panel, and its radius is larger by the same 10 so that the corners stay
        // parallel.
        return Ui.Panel(Cell).Named("Stage").With(view).Holding(
            Ui.Image(Plates.Outline(Theme.Radius + Ring)).Tinted(Theme.Gold).Stretched(-Ring).As(out view.NewestMark),
            title.Placed(new(new(0, 122), new(460, 80), Scale: 0.9f), new(new(0, 216), new(460, 100), Scale: 1.1f)),
            stars.Placed(new(new(0, 30), new(400, 124), Scale: 0.95f), new(new(0, 84), new(400, 124), Scale: 1.25f)),
            pending.Placed(new(new(-122, -98), new(240, 62), Columns: 1, Scale: 0.82f), new(new(0, -64), new(220, 70), Columns: 2, Scale: 1)),
            Ui.Tile(Theme.Green, 90, "icons/check").As(out view.CompletedMark)
                .Placed(new(new(-124, -96), new(90)), new(new(0, -64), new(90))),
            Ui.Image(Plates.Rounded(Theme.Radius)).Tinted(Theme.Ink.WithAlpha(0.5f)).Stretched(0, 0, 0, Theme.Lift)
                .As(out view.LockedMark)
                .Holding(Ui.Icon("icons/lock").Placed(new(new(118, -96), new(100)), new(new(0, -194), new(130)))),
            Ui.Button("escort.play", Theme.Yellow).As(out view.PlayButton).Sounding(default)
                .Calls<EscortStageElement>(stage => stage.OnPlayButtonClicked())
                .Placed(new(new(112, -96), new(236, 112)), new(new(0, -194), new(420, 140))));
    }

    static SceneObject Star(EscortStageElement stage)
    {
        var goal = new EscortMissionGoalStateElement();
        // The goal joins the list before its fields are set, which works because the list holds
        // the same object that GoalStar fills next.
        stage.Goals.Add(goal);
        return GoalStar(goal, size: 92, textSize: 38).Sized(124);
    }

    /// <summary>The star of a goal over its percentage, for whatever shows the goals of a mission.</summary>
    public static SceneObject GoalStar(EscortMissionGoalStateElement goal, float size, float textSize)
    {
        // Star and text are each shifted by half the other's size: with 92 and 38 the star sits 19
        // above the centre and the text 46 below it.
        var star = Ui.Icon("icons/star-empty", size).Pinned(Alignment.Centre, y: textSize / 2).As(out Image image);
        // Has to be assigned before the box is built, as the box attaches it. The image already
        // shows the empty star, which is also the inactive sprite.
        goal.StarImage = new TwoStateSpriteImage
        {
            Image = image, ActiveSprite = Assets.Load<Sprite>("icons/star"), InactiveSprite = Assets.Load<Sprite>("icons/star-empty"),
        };
        // The label serves as both the text and its root, so hiding the root hides the percentage
        // and leaves the star.
        return Ui.Box("Goal").With(goal).With(goal.StarImage).Holding(
            star,
            Ui.Label(size: textSize).Sized(3.4f * textSize, 1.2f * textSize).Pinned(Alignment.Centre, y: -size / 2)
                .As(out goal.PercentageValueText).As(out goal.PercentageValueRoot));
    }

    static SceneObject Reward(AssetRef<Sprite> icon, out RewardView view)
    {
        // Finds the image and the label inside the finished amount, so the view drives those very
        // objects and no second pair is made.
        var reward = Ui.Amount(icon).Having(out Image image).Having(out Label amount);
        view = new RewardView { Icon = image, Text = amount };
        return reward.With(view);
    }
}
