namespace Game;

/// <summary>Holds the timeline between two waves: for the cleared banner, the break, and the next wave's number.</summary>
public sealed class WaveChangeSequence : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public IWaveBanner Banner = null!;
    public WaveResultController WaveResultController = null!;
    public GameplayStatesManager GameplayStatesManager = null!;

    protected override void OnActivated() =>
        Listen(SpawnContext.OnStageChanged, ShowSequence);

    void ShowSequence() => ChangeWave().Forget();

    async Task ChangeWave()
    {
        using var hold = new TimelineHold(SpawnContext);
        if (SpawnContext.CurrentStageIndex > 0)
        {
            // Over before the next wave's number: a battle saved from then on goes on with that wave.
            using var rest = new TimelineHold(SpawnContext) { IsBreak = true };
            await ShowCleared();
            LifeToken.ThrowIfCancellationRequested();
            await WaveResultController.ShowWaveResult();
        }
        // The timeline starts under the loading screen, where nobody would see the banner.
        else await Tasks.Until(static () => !ApplicationManager.HidesScene, LifeToken);

        await Banner.ShowNumber(SpawnContext.CurrentStageIndex + 1);
    }

    /// <summary>The banner takes its turn among whatever else stops the battle.</summary>
    Task ShowCleared()
    {
        var crossed = new TaskCompletionSource();
        GameplayStatesManager.RequestShowExistedPopup(() => Show().Forget(), Banner.Popup, GameplayStatesType.WavePause);
        return crossed.Task;

        async Task Show()
        {
            try
            {
                await Banner.ShowCleared();
            }
            finally
            {
                crossed.SetResult();
            }
        }
    }
}

/// <summary>Tells the player of the waves. Each task ends when the line has gone, or another has taken its place.</summary>
public interface IWaveBanner
{
    ExistingPopup Popup { get; }

    Task ShowCleared();

    /// <param name="wave">Counted from 1.</param>
    Task ShowNumber(int wave);
}
