namespace Screens;

/// <summary>A step's numbered stop on the rail of the trophy road, and the stretch that leads there from the step before.</summary>
public sealed class TrophyRail : Component
{
    /// <summary>From the left edge of the road to the middle of the rail.</summary>
    public const float At = 130;

    public const float StopSize = 124;

    const float Width = 44;

    /// <summary>The step before lies above this one.</summary>
    bool leadsDown;

    UiRect stretch = null!, fill = null!;
    Label number = null!;
    SceneObject reachedMark = null!, lastMark = null!;

    public static SceneObject Build(float rowHeight, bool leadsDown)
    {
        var rail = new TrophyRail { leadsDown = leadsDown };

        // A stretch ends short of the stops, so that it covers none of them in whatever order the rows are drawn.
        var stretch = Ui.Image(Plates.Rounded(Theme.Border)).Tinted(Theme.Ink).Sized(Width, rowHeight - StopSize + Theme.Lift)
            .Pinned(Alignment.Centre, y: leadsDown ? rowHeight / 2 : -rowHeight / 2).As(out rail.stretch)
            .Holding(Ui.Image(Plates.Wash(Theme.Yellow)).Stretched(Theme.Lift, Theme.Lift, 0, 0).As(out rail.fill));
        var stop = Ui.Image(Plates.Tile(Theme.Night)).Sized(StopSize).Pinned(Alignment.Centre).Holding(
            Ui.Image(Plates.Tile(Theme.Yellow)).Stretched().As(out rail.reachedMark),
            Ui.Label(size: 64).Stretched(0, 0, 0, Theme.Lift).As(out rail.number),
            Ui.Icon("icons/flag", 84).Pinned(Alignment.Top, y: 30).As(out rail.lastMark));
        return Ui.Box("Rail").Sized(StopSize).Pinned(Alignment.Left, At).Holding(stretch, stop).With(rail);
    }

    public void Initialize(int step, bool isLast)
    {
        number.Text = $"{step + 1}";
        stretch.Object.Active = step > 0;
        lastMark.Active = isLast;
    }

    /// <param name="share">How much of the stretch the player's trophies fill, from 0 to 1.</param>
    public void ShowProgress(float share)
    {
        fill.Object.Active = share > 0;
        fill.SetAnchors(new(0, leadsDown ? 1 - share : 0), new(1, leadsDown ? 1 : share));
    }

    public void ShowReached(bool isReached) => reachedMark.Active = isReached;
}
