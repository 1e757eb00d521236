using ActionKit;

namespace Game;

/// <summary>Decides which modifiers a madness battle has in each wave, and opens the roulette that draws them.</summary>
public sealed class MadnessController : Script
{
    /// <summary>Real seconds from the start of a wave to its roulette.</summary>
    const float RouletteDelay = 1.25f;

    public EnemySpawnContext SpawnContext = null!;
    public GameplayStatesManager GameplayStatesManager = null!;

    readonly List<MadnessModifier> applied = [];
    List<MadnessModifier> available = [];
    MadnessWaveMode waveMode;
    MadnessEnforcer? enforcer;
    bool isRouletteEnabled = true;

    /// <summary>All of them act from the start: no roulette will tell of them.</summary>
    public Signal OnAllApplied { get; } = new();

    public IEnumerable<MadnessModifier> ActingModifiers => enforcer?.ActiveModifiers ?? [];

    /// <summary>Goes by the stage: a wave's element leaves the timeline as the wave begins, so a resumed run has none to ask.</summary>
    bool IsBossWave => SpawnContext.GetWaves() is [.., { WaveType: WaveType.Boss }] waves
        && SpawnContext.CurrentStageIndex >= waves.Count - 1;

    /// <summary>Each wave has one draw, however often a run is closed and its wave begun again.</summary>
    bool IsDrawDue => isRouletteEnabled && !IsBossWave && applied.Count <= SpawnContext.CurrentStageIndex
        && (waveMode != MadnessWaveMode.Singular || applied.Count == 0);

    /// <summary>In the order in which they came, also those that act no longer.</summary>
    public IReadOnlyList<MadnessModifier> GetAppliedModifiers() => applied;

    /// <summary>For a saved battle, before its robot is there.</summary>
    public void Restore(List<MadnessModifier> modifiers) => applied.AddRange(modifiers);

    /// <param name="availableModifiers">None for a battle without madness.</param>
    public void Initialize(MadnessEnforcer madnessEnforcer, List<MadnessModifier>? availableModifiers, MadnessWaveMode mode)
    {
        isRouletteEnabled = availableModifiers is not null && mode != MadnessWaveMode.Instantaneous;
        if (availableModifiers is null) return;

        waveMode = mode;
        enforcer = madnessEnforcer;
        available = [.. availableModifiers];
        if (mode == MadnessWaveMode.Instantaneous)
        {
            applied.Clear();
            if (!IsBossWave) applied.AddRange(available);
        }

        var acting = IsBossWave ? [] : mode == MadnessWaveMode.Iterative ? applied.TakeLast(1) : applied;
        foreach (var modifier in acting) enforcer?.Apply(modifier);
        if (mode == MadnessWaveMode.Instantaneous) OnAllApplied.Raise();

        // The wave may have begun while the robot was spawning, or its run was closed before the wheel stood still.
        ShowModifierRoulette();
    }

    /// <summary>At the start of every wave.</summary>
    public void ShowModifierRoulette()
    {
        if (enforcer is null) return;
        if (IsBossWave) enforcer.Terminate();
        else if (IsDrawDue && !GUIManager.IsPopupOpen(PopupType.MadnessRoulettePopup)) DelayedRouletteShow();
    }

    public void DelayedRouletteShow() => this.CallAfter(RouletteDelay, true, () =>
    {
        if (LevelManager.Player is { IsDead: true }) DelayedRouletteShow();
        else if (Choices().Count == 0) CustomDebug.LogWarning("[MADNESS] No available modifiers for roulette.");
        else if (IsDrawDue) GameplayStatesManager.RequestShowGUIPopup(OpenRoulette, GameplayStatesType.PopupPause);
    });

    public void OnModifierSelected(IMadnessRoulette popup, MadnessModifier modifier)
    {
        popup.OnModifierSelected.Remove(OnModifierSelected);
        CustomDebug.Log($"APPLIED MODIFIER: {modifier}");
        if (waveMode == MadnessWaveMode.Iterative) enforcer?.DisableAll();
        enforcer?.Apply(modifier);
    }

    public void OnPopupHide(GUIPopup popup)
    {
        popup.OnHide.Remove(OnPopupHide);
        if (GameplayStatesManager.StackSize == 1 && TimeManager.Instance is { } time) time.SetTimeScale(time.NormalTimeScale);
    }

    protected override void OnActivated() => Listen(SpawnContext.OnStageChanged, ShowModifierRoulette);

    List<MadnessModifier> Choices() => [.. available.Except(applied)];

    async Task<GUIPopup?> OpenRoulette()
    {
        // The request may have waited behind another that made this wave's draw.
        if (!IsDrawDue || GUIPopupManager.Instance is not { } popups || Choices() is not [_, ..] choices) return null;
        var popup = await popups.ShowPopup(PopupType.MadnessRoulettePopup, isNeedUnscaledDeltaTime: true);
        if (popup?.ToFill<IMadnessRoulette>() is not { } roulette) return popup;

        popup.OnHide.Add(OnPopupHide);
        roulette.OnModifierSelected.Add(OnModifierSelected);
        // It counts from now on, or whoever closes the game in the spin would have another drawn.
        applied.Add(roulette.Initialize(choices, applied));
        Objects.First<LevelSaver>()?.SaveSoon();
        return popup;
    }
}

/// <summary>The popup that draws a modifier, as the <see cref="MadnessController"/> uses it.</summary>
public interface IMadnessRoulette : IFilledByOpener
{
    /// <summary>Once, when the wheel stands still.</summary>
    Signal<IMadnessRoulette, MadnessModifier> OnModifierSelected { get; }

    /// <returns>The modifier that the wheel will stop at.</returns>
    MadnessModifier Initialize(IReadOnlyList<MadnessModifier> available, IReadOnlyList<MadnessModifier> applied);
}
