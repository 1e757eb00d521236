using ActionKit;
using Content;

namespace Game;

/// <summary>
/// Shows a bought level in stages, each of which a button can skip. The robots' page does it in one moment, and so has nothing to skip.
/// </summary>
public sealed class StagedLevelShow : Script
{
    /// <summary>Seconds beyond its end to which a show is skipped when the next one begins.</summary>
    const float SkipMargin = 0.1f;

    internal SceneObject SkipButton = null!;
    SequenceStageQueue stages = new();
    Sequence? playing;

    public static SceneObject Build()
    {
        var show = new StagedLevelShow();
        return Ui.Box("Level show").Holding(Ui.Button("robot.skip", Theme.Slate, textSize: Theme.BodyText).Sized(300, 96).Inactive()
                .As(out show.SkipButton).Calls<StagedLevelShow>(it => it.OnSkipButtonClicked()))
            .With(show);
    }

    /// <summary>One that still runs is brought to its end first.</summary>
    public void Play(Action onShown, params ReadOnlySpan<ISequenceStage> show)
    {
        if (playing is { IsActive: true } previous)
        {
            stages.Complete(previous.Duration + SkipMargin, previous);
            previous.Complete();
        }
        SkipButton.Active = true;
        stages = new();
        foreach (var stage in show) stages.AddStage(stage);
        stages.AddToSequence(playing = Tweens.Sequence().BindTo(this).OnComplete(() =>
        {
            SkipButton.Active = false;
            onShown();
        }));
    }

    public void OnSkipButtonClicked()
    {
        if (playing is { IsActive: true } sequence) stages.Complete(sequence.Elapsed, sequence);
    }

    protected override void OnDeactivated() => playing?.Kill();
}
