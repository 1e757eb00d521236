namespace Screens;

/// <summary>A banner that crosses the screen in game time. Between two showings its object is off.</summary>
public sealed class AlertView : Script
{
    const float MoveDuration = 0.3f;

    /// <summary>How long it flies home.</summary>
    const float HomingSeconds = 0.45f;

    /// <summary>How small it gets on its way home.</summary>
    const float HomeScale = 0.12f;

    const float RibbonHeight = 124;

    /// <summary>How far a ribbon's folded ends reach in.</summary>
    const float Tail = 90;

    public Label AlertText = null!;
    internal ExistingPopup ExistingPopup = null!;

    /// <summary>What moves.</summary>
    UiRect ribbon = null!;

    UiGroup group = null!;

    /// <summary>Seconds for which it stands still.</summary>
    float stay = 1;

    /// <summary>At which it crosses, from its usual place.</summary>
    float height;

    /// <summary>What it shrinks into at last. Without one it leaves by the side.</summary>
    internal Func<UiRect?>? Home;

    /// <summary>It crosses the lower half of the picture, as far from its edge as it else is from the upper one.</summary>
    internal bool IsLow;

    Sequence? showing;

    /// <param name="below">How much lower than usual it lies.</param>
    public static SceneObject Build([Dormant] float below = 0) =>
        Build("Alert", Theme.Orange, new(680, RibbonHeight), textSize: 56, textFrom: Tail, below, out _);

    /// <summary>
    /// The headline of a run, in gold beside the weapon's picture. An alert of its own: one that cut the wave's short would leave its
    /// enemies waiting for ever.
    /// </summary>
    public static SceneObject BuildEvolution(out Image picture)
    {
        const float Medal = 160;
        var headline = Build("Evolution", Theme.Yellow, new(700, 140), textSize: 72, textFrom: Medal + Theme.Gap,
            below: RibbonHeight, out var alert);
        alert.stay = 0.5f;
        alert.ribbon.Object.Holding(
            Ui.Tile(Theme.Night, Medal, Ui.Icon(size: Medal * 0.84f).As(out picture)).Pinned(Alignment.Left, Medal / 2));
        return headline;
    }

    /// <summary>Whoever waits for a banner goes on when it has crossed, or when the next one cuts it short.</summary>
    public Tween Show(string text, AssetRef<AudioClip> sound = default)
    {
        showing?.Kill();
        Object.Active = true;
        var canvas = UiRect.Canvas?.Size ?? Screen.Size;
        float side = canvas.X / 2;
        height = IsLow ? -canvas.Y - 2 * UiRect.AnchoredPosition.Y : 0;
        AlertText.Text = text;
        group.Alpha = 0;
        (ribbon.AnchoredPosition, ribbon.LocalScale) = (new(-side, height), Vector3.One);
        if (sound.IsValid) Audio.Play(sound);

        return showing = Tweens.Sequence().BindTo(this)
            .Append(ribbon.TweenAnchoredX(0, MoveDuration).Eased(Ease.OutBack)).Join(group.TweenAlpha(1, MoveDuration))
            .Wait(stay)
            .Append(Home is null
                ? ribbon.TweenAnchoredX(side, MoveDuration).Eased(Ease.InBack)
                : Tweens.Number(0, 1, HomingSeconds, GoHome).Eased(Ease.InQuad))
            .Join(group.TweenAlpha(0, Home is null ? MoveDuration : HomingSeconds).Eased(Ease.InQuad))
            .OnComplete(() =>
            {
                Object.Active = false;
                ExistingPopup.Hide();
            });
    }

    void GoHome(float share)
    {
        if (Home?.Invoke() is { } home) ribbon.AnchoredPosition = Vector2.Lerp(new(0, height), UiRect.FromScreen(home.ScreenCentre), share);
        ribbon.LocalScale = new(Maths.Lerp(1, HomeScale, share));
    }

    static SceneObject Build(string name, Swatch swatch, Vector2 size, float textSize, float textFrom, float below, out AlertView built)
    {
        var alert = built = new AlertView();
        var ribbon = Ui.Image(Plates.Ribbon(swatch)).Sized(size.X, size.Y)
            .Holding(Ui.Label(size: textSize).Stretched(textFrom, Tail, Theme.Lift, Theme.Margin - Theme.Lift).As(out alert.AlertText));
        alert.ribbon = ribbon.UiRect;
        return Ui.Box(name).Sized(0).Holding(ribbon).Inactive()
            .ByShape((it, wide) => it.Pinned(Alignment.Top, y: (wide ? -TopBar.OnlyLine - Theme.Gap / 2 : -240) - below))
            .With(new UiGroup { TakesTouches = false }).As(out alert.group)
            .With(new ExistingPopup()).As(out alert.ExistingPopup).With(alert);
    }
}
