namespace Screens;

/// <summary>Names the modifiers of a battle that has them all from the start, where no roulette does.</summary>
public sealed class MadnessNotice : Script
{
    const float Seconds = 4.5f, FadeSeconds = 0.4f;

    MadnessController madness = null!;
    MadnessSigns signs = null!;
    SceneObject pill = null!;

    /// <summary>Below the goal, which comes at the same time.</summary>
    public static SceneObject Build(MadnessController madness)
    {
        var notice = new MadnessNotice { madness = madness };
        return Ui.Box("Madness").Sized(0).With(notice).With(new UiGroup { TakesTouches = false })
            .ByShape((it, wide) => it.Pinned(Alignment.Top, y: wide ? -290 : -470))
            .Holding(TopBar.Pill(Theme.Margin, Theme.Margin, MadnessSigns.Build().As(out notice.signs)).As(out notice.pill)
                .With(new Arrival { FromScale = 0, Seconds = 0.4f }).Inactive());
    }

    protected override void OnActivated() => Listen(madness.OnAllApplied, () => Announce().Forget());

    async Task Announce()
    {
        // The robot arrives under the loading screen, where nobody would see it.
        await Tasks.Until(static () => !ApplicationManager.HidesScene, LifeToken);
        Show();
    }

    void Show()
    {
        signs.Show([.. madness.ActingModifiers], LifeToken);
        pill.Active = signs.Object.Active;
        Tweens.Sequence().BindTo(this).Wait(Seconds).Append(Require<UiGroup>().TweenAlpha(0, FadeSeconds)).Call(() => pill.Active = false);
    }
}
