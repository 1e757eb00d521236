namespace Screens;

/// <summary>The waves of a battle as a chain of cups: those passed, the current one and those to come.</summary>
public sealed class WaveTrackerView : Component
{
    /// <summary>A chain of more waves is drawn smaller.</summary>
    const int MostAtFullSize = 4;

    const float SmallScale = 0.7f;

    /// <summary>Real seconds between the filling of a bar and the turning of the cup behind it.</summary>
    const float ArrivalDelay = 0.4f;

    static readonly Template LinkTemplate = new(WaveProgressUIElement.Build);

    internal SceneObject WaveElementsRoot = null!;
    readonly List<WaveProgressUIElement> links = [];
    Sequence? step;

    public static SceneObject Build()
    {
        var tracker = new WaveTrackerView();
        return Ui.Box("WaveTracker").High(CupUIElement.Size + Theme.Gap).Filling()
            .Holding(Ui.Row(gap: 0).Pinned(Alignment.Centre).As(out tracker.WaveElementsRoot)).With(tracker);
    }

    public static CupState GetCupState(int currentWave, int cupIndex) =>
        cupIndex == currentWave ? CupState.Active : cupIndex < currentWave ? CupState.Unlocked : CupState.Locked;

    public void SetWaves(int currentWave, IReadOnlyList<IHasWaveType> waves)
    {
        step?.Kill();
        UIExtensions.MaintainElementsCount(Math.Max(0, waves.Count - 1), links, LinkTemplate, WaveElementsRoot);
        foreach (var (i, link) in links.Index()) link.Initialize(SpriteOf(waves[i].Type), SpriteOf(waves[i + 1].Type));
        WaveElementsRoot.Transform.LocalScale = new(waves.Count > MostAtFullSize ? SmallScale : 1);
        ShowCurrentProgression(currentWave);
    }

    public void ShowCurrentProgression(int currentWave)
    {
        foreach (var (i, link) in links.Index())
        {
            link.SetActiveCups(firstCupActive: true, secondCupActive: link == links[^1]);
            link.SetWave(GetCupState(currentWave, i), GetCupState(currentWave, i + 1), instant: true);
            link.SetProgress(i < currentWave ? 1 : 0);
        }
    }

    /// <summary>Plays the step from the wave before, in real time.</summary>
    public void AnimateWaveChanged(int currentWave, IReadOnlyList<IHasWaveType> waves)
    {
        if (currentWave < 1 || currentWave >= waves.Count) return;
        int reached = Math.Min(currentWave, links.Count - 1);
        step?.Kill();
        ShowCurrentProgression(currentWave - 1);
        step = Tweens.Sequence().Unscaled().BindTo(this).Append(links[currentWave - 1].AnimateWaveTransition()).Wait(ArrivalDelay)
            .Call(() => links[reached].SetWave(GetCupState(currentWave, reached), GetCupState(currentWave, reached + 1), instant: false));
    }

    protected override void OnDeactivated() => step?.Kill();

    static Sprite SpriteOf(WaveType type) => Assets.Load<Sprite>(type == WaveType.Boss ? "icons/skull" : "icons/swords");
}
