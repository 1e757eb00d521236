namespace Screens;

/// <summary>A banner that crosses the screen in game time. Between two showings its object is off.</summary>
public sealed class AlertView : Script
{
    const float MoveDuration = 0.3f, ShowDuration = 1;
    const float RibbonHeight = 124;

    public Label AlertText = null!;
    internal ExistingPopup ExistingPopup = null!;
    /// <summary>What moves.</summary>
    UiRect ribbon = null!;
    UiGroup group = null!;

    Sequence? showing;

    public static SceneObject Build() => Build("Alert", Theme.Orange, textSize: 56, below: 0);

    /// <summary>A ribbon of its own: one that cut the wave's short would leave its enemies waiting for ever.</summary>
    public static SceneObject BuildEvolution() =>
        Build("Evolution", Theme.Purple, textSize: 72, below: RibbonHeight + Theme.Margin).Scaled(1.25f);

    /// <summary>Whoever waits for a banner goes on when it has crossed, or when the next one cuts it short.</summary>
    public Tween Show(string text, AssetRef<AudioClip> sound = default)
    {
        showing?.Kill();
        Object.Active = true;
        float side = (UiRect.Canvas?.Size.X ?? Screen.Width) / 2;
        AlertText.Text = text;
        group.Alpha = 0;
        ribbon.AnchoredPosition = new(-side, 0);
        if (sound.IsValid) Audio.Play(sound);

        return showing = Tweens.Sequence().BindTo(this)
            .Append(ribbon.TweenAnchoredX(0, MoveDuration).Eased(Ease.OutBack)).Join(group.TweenAlpha(1, MoveDuration))
            .Wait(ShowDuration)
            .Append(ribbon.TweenAnchoredX(side, MoveDuration).Eased(Ease.InBack)).Join(group.TweenAlpha(0, MoveDuration))
            .OnComplete(() =>
            {
                Object.Active = false;
                ExistingPopup.Hide();
            });
    }

    static SceneObject Build(string name, Swatch swatch, float textSize, float below)
    {
        var alert = new AlertView();
        var ribbon = Ui.Image(Plates.Ribbon(swatch)).Sized(680, RibbonHeight)
            .Holding(Ui.Label(size: textSize).Stretched(90, 90, Theme.Lift, Theme.Margin - Theme.Lift).As(out alert.AlertText));
        alert.ribbon = ribbon.UiRect;
        return Ui.Box(name).Sized(0).Holding(ribbon).Inactive()
            .ByShape((it, wide) => it.Pinned(Alignment.Top, y: (wide ? -TopBar.OnlyLine - Theme.Gap / 2 : -240) - below))
            .With(new UiGroup { TakesTouches = false }).As(out alert.group)
            .With(new ExistingPopup()).As(out alert.ExistingPopup).With(alert);
    }
}
