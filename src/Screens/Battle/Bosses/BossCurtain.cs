namespace Screens;

/// <summary>Two bands close in on the field while the boss's name slides through, in game time.</summary>
public sealed class BossCurtain : Script
{
    /// <summary>The names of what it tells the battle.</summary>
    public const string ShowStart = "BossShowStart", ShowEnd = "BossShowEnd";

    const float BandHeight = 320;

    /// <summary>The room that the hint needs below in a tall window, where it wraps.</summary>
    const float SecondLine = 40;

    /// <summary>How much of the upper band lies outside the picture. The rest just covers the buttons there.</summary>
    const float WideOutside = 168, TallOutside = 70;

    /// <summary>How far the name swings beyond its place, and how fast.</summary>
    const float Amplitude = 1, Period = 0.7f;

    /// <summary>Seconds of closing, holding and opening.</summary>
    const float ShowCurtainDuration = 0.5f, CurtainDuration = 1.3f, HideCurtainDuration = 0.5f;

    static readonly Sprite Band = new(new(64, BandHeight), (canvas, size) =>
    {
        const float Edge = 14;
        canvas.Box(new(0, 0, size.X, size.Y), 0, Theme.Red);
        canvas.Box(new(0, Edge, size.X, size.Y - Edge), 0, Theme.Ink);
    });

    public Image UpCurtain = null!;

    /// <summary>Hidden by hand, at the very end.</summary>
    internal ExistingPopup ExistingPopup = null!;

    /// <summary>What the album says of the boss; it comes and goes with the name.</summary>
    internal Label HintText = null!;

    Image bottomCurtain = null!;
    Label name = null!;

    /// <summary>Carries the name, which never sticks out of the lower band.</summary>
    UiRect title = null!;

    public Signal OnShowCompleted { get; } = new();

    public static SceneObject Build()
    {
        var curtain = new BossCurtain();
        var name = Ui.Label(size: Theme.HeadlineText).Sized(1000, 120).ByShape(
                tall => tall.Pinned(Alignment.Bottom, y: 158 + SecondLine), wide => wide.Pinned(Alignment.Bottom, y: 158)).Holding(
            Ui.Paragraph(size: Theme.BodyText + 6).ByShape((it, wide) => it.Sized(wide ? 2000 : 1000, 100).Pinned(Alignment.Bottom, y: -46))
                .As(out curtain.HintText),
            Ui.Row(Ui.Icon("icons/skull", 56), Ui.Text("hud.boss", Theme.BodyText + 4).Tinted(Theme.Bad), Ui.Icon("icons/skull", 56))
                .Pinned(Alignment.Top, y: 34));
        var whole = Ui.Box("Curtain").Stretched().Holding(
            Ui.Image(Band).ByShape((it, wide) => it.Across(Alignment.Top, BandHeight, y: wide ? WideOutside : TallOutside))
                .As(out curtain.UpCurtain),
            Ui.Image(Band).ByShape((it, wide) => it.Across(Alignment.Bottom, BandHeight + (wide ? 20 : 20 + SecondLine), y: -20))
                .As(out curtain.bottomCurtain),
            Ui.Box("Title").Stretched().Holding(name.As(out curtain.name)).As(out curtain.title));
        curtain.UpCurtain.FillMethod = curtain.bottomCurtain.FillMethod = FillMethod.Vertical;
        curtain.UpCurtain.FillReversed = true;
        return whole.With(new ExistingPopup { ManualHide = true }).As(out curtain.ExistingPopup).With(curtain);
    }

    public void SetupCurtain(string bossName) => name.Text = bossName;

    public void ShowCurtain()
    {
        var line = name.UiRect;
        float outside = line.WaitOutside();
        Audio.Play("sounds/boss-curtain");
        LevelBus.Raise(new NamedEvent(ShowStart));

        Tweens.Sequence().BindTo(this)
            .Append(Tweens.Number(0, 1, ShowCurtainDuration, SetFill).Eased(Ease.OutCubic))
            .Join(line.TweenAnchoredX(0, ShowCurtainDuration).Eased(Ease.OutElastic, Amplitude, Period))
            .Wait(CurtainDuration)
            .Append(Tweens.Number(1, 0, HideCurtainDuration, SetFill).Eased(Ease.InCubic))
            .Join(line.TweenAnchoredX(outside, HideCurtainDuration).Eased(Ease.InElastic, Amplitude, Period))
            .OnComplete(Finish);
    }

    protected override void OnCreated()
    {
        name.Object.Active = false;
        SetFill(0);
    }

    void SetFill(float fill)
    {
        UpCurtain.Fill = bottomCurtain.Fill = fill;
        title.AnchoredPosition = new(0, (fill - 1) * bottomCurtain.UiRect.Height);
    }

    void Finish()
    {
        ExistingPopup.Hide();
        name.Object.Active = false;
        LevelBus.Raise(new NamedEvent(ShowEnd));
        OnShowCompleted.Raise();
    }
}
