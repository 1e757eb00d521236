using ActionKit;

namespace Game;

/// <summary>Holds the battle between two waves, with a popup that shows the progress and the rewards and offers a repair.</summary>
public sealed class WaveResultController : Script
{
    /// <summary>A share of the maximum below which a loss of health is only rounding.</summary>
    const float Tolerance = 1e-6f;

    public EnemySpawnContext SpawnContext = null!;
    public GameplayStatesManager StatesManager = null!;

    List<WaveElement> waves = [];

    static bool IsPlayerDown => LevelManager.Player is { IsDead: true };

    /// <summary>The percentage is rounded up to whole tens.</summary>
    public static (bool NeedsHeal, int Percentage) PlayerHealthNeedHeal()
    {
        if (LevelManager.Player?.Health is not { } health) return (false, 0);
        float share = health.Current / health.Maximum;
        return (MathF.Abs(1 - share) >= Tolerance, Maths.CeilToInt(share * 10) * 10);
    }

    public void Initialize() => waves = SpawnContext.GetWaves();

    /// <summary>Ends with the popup; at once for a wave that has none.</summary>
    public async Task ShowWaveResult()
    {
        if (waves.ElementAtOrDefault(SpawnContext.CurrentStageIndex) is not { NeedSkip: false }) return;
        if (GUIManager.IsPopupOpen(PopupType.WaveCardsChoiceSplash))
        {
            await Tasks.Until(static () => !GUIManager.IsPopupOpen(PopupType.WaveCardsChoiceSplash), LifeToken);
            return;
        }

        // A robot that has fallen meanwhile is offered its way back first. The break comes once it stands again.
        do
        {
            if (IsPlayerDown) await Tasks.Until(static () => !IsPlayerDown, LifeToken);
        }
        while (!await TakeTurn());
    }

    /// <summary>Ends when the popup has closed or could not open; with false when the robot fell before its turn came.</summary>
    Task<bool> TakeTurn()
    {
        var turn = new TaskCompletionSource<bool>();
        StatesManager.RequestShowGUIPopup(Show, GameplayStatesType.GamePaused);
        return turn.Task;

        async Task<GUIPopup?> Show()
        {
            if (IsPlayerDown)
            {
                turn.SetResult(false);
                return null;
            }

            GUIPopup? popup = null;
            try
            {
                if (GUIPopupManager.Instance is { } popups)
                    popup = await popups.ShowPopup(PopupType.WaveCardsChoiceSplash, isNeedUnscaledDeltaTime: true);
            }
            finally
            {
                // The timeline waits for this, whatever became of the popup.
                if (popup is null) turn.SetResult(true);
                else popup.OnHide.Add(_ => turn.TrySetResult(true));
            }
            if (popup?.ToFill<IWaveResultView>() is { } view) Guard.Run(Fill, view, context: this);
            return popup;
        }
    }

    void Fill(IWaveResultView view)
    {
        var (run, wave) = (CurrentRun.Record, SpawnContext.CurrentStageIndex);
        var (needsHeal, percentage) = PlayerHealthNeedHeal();
        view.InitializePopup(waves.Count);
        view.UpdateWaveProgress(wave, waves);
        view.CheckHealthButtonActive(needsHeal);
        view.InitializeRewards(WaveModeRewards.OfWaves.ElementAtOrDefault(wave - 1) ?? []);
        ServiceLocator.GetManager<AnalyticsManager>()
            .TrackWaveHealthEvent(run.LocationId, percentage, wave, CurrentRun.RobotName, run.RobotLevel, LeveledCharacter.XpLevel ?? 0);
    }
}

/// <summary>The popup between two waves, as the <see cref="WaveResultController"/> fills it: in this order.</summary>
public interface IWaveResultView : IFilledByOpener
{
    void InitializePopup(int wavesCount);
    void UpdateWaveProgress(int currentWave, List<WaveElement> waves);
    void CheckHealthButtonActive(bool needActive);
    void InitializeRewards(List<LandsRewardData> rewards);
}
