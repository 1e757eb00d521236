namespace Screens;

/// <summary>
/// A panel of the robot screen that slides aside and fades, leaving its tab to fetch it back. In a tall window both panels share one
/// place, each with a tab over its offer; in a wide one they stand on either side of the robot, each under a head that folds it.
/// </summary>
public sealed class SidePanel : Script
{
    /// <summary>From the middle of the window to that of a tab and its offer; in a wide window, of its panel too.</summary>
    public const float TallX = 260, WideX = 870;

    /// <summary>From the bottom of a tall window to the middle of the tabs, and of the panels.</summary>
    const float TabsY = 486, PanelsY = 752;

    /// <summary>From the middle of a wide window to that of the heads, and of the panels that hang from them.</summary>
    const float WideTabsY = 430, WidePanelsY = 84;

    const float SlideDistance = 413, SlideSeconds = 0.3f;

    public static readonly Vector2 WideSize = new(720, 600);

    static readonly Vector2 TallSize = new(1020, 428);

    readonly UiGroup body = new();

    /// <summary>Where it goes from its place at 0.</summary>
    float hiddenX;

    /// <summary>On while the panel is open.</summary>
    TwoStateActiveElement tab = null!;

    Sequence? slide;

    public bool IsOpen { get; private set; } = true;

    /// <param name="side">-1 for the left, 1 for the right.</param>
    public static SceneObject Build(string name, int side, SceneObject content)
    {
        var panel = new SidePanel { hiddenX = side * SlideDistance };
        content.Padded(new Padding(Theme.Gap, Theme.Gap, 24, 30)).Stretched().Backed(Plates.Panel(Theme.Night)).With(panel.body);
        return Ui.Box(name).Holding(content.With(panel)).ByShape(
            tall => tall.Pinned(Alignment.Bottom, y: PanelsY).Sized(TallSize.X, TallSize.Y),
            wide => wide.Pinned(Alignment.Centre, side * WideX, WidePanelsY).Sized(WideSize.X, WideSize.Y));
    }

    /// <inheritdoc cref="Build"/>
    public SceneObject Tab(string term, int side, Action<RobotStatsLists> press)
    {
        var chosen = Ui.Image(Plates.Face(Theme.Blue, Theme.SmallRadius)).Stretched().Holding(Fold("–"));
        var folded = Ui.Box().Stretched().Holding(Fold("+"));
        tab = new() { Active = chosen, Inactive = folded };
        return Ui.Button(Theme.Night, Theme.SmallRadius, chosen, folded, Ui.Text(term).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Border))
            .Named(term).Calls(press).ByShape(
                tall => tall.Sized(500, 92).Pinned(Alignment.Bottom, side * TallX, TabsY),
                wide => wide.Sized(WideSize.X, 84).Pinned(Alignment.Centre, side * WideX, WideTabsY))
            .With(tab);
    }

    public void SetOpen(bool open, bool atOnce = false)
    {
        body.TakesTouches = body.Interactable = IsOpen = open;
        tab.SetActive(open);
        slide?.Kill();
        slide = Tweens.Sequence().BindTo(this)
            .Append(UiRect.TweenAnchoredX(open ? 0 : hiddenX, SlideSeconds).Eased(Ease.OutCubic))
            .Join(body.TweenAlpha(open ? 1 : 0, SlideSeconds));
        if (atOnce) slide.Complete();
    }

    /// <summary>The sign of a head that folds its panel. An arrow up would promise a better robot.</summary>
    static SceneObject Fold(string sign) => Ui.Label(sign, Theme.ButtonText).Sized(60, 64).Pinned(Alignment.Right, -44, Theme.Border / 2)
        .ByShape((it, wide) => it.Active = wide);
}
