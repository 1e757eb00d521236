namespace Screens;

/// <summary>Holds the timeline between two waves: for the cleared banner, the break, and the next wave's number.</summary>
public sealed class WaveChangeSequence : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public AlertView AlertView = null!;
    public WaveResultController WaveResultController = null!;
    public GameplayStatesManager GameplayStatesManager = null!;

    protected override void OnActivated() => SpawnContext.OnStageChanged += ShowSequence;
    protected override void OnDeactivated() => SpawnContext.OnStageChanged -= ShowSequence;

    void ShowSequence() => ChangeWave().Forget();

    async Task ChangeWave()
    {
        SpawnContext.ForcePause();
        try
        {
            if (SpawnContext.CurrentStageIndex > 0)
            {
                await ShowCleared();
                await WaveResultController.ShowWaveResult();
            }
            // The timeline starts under the loading screen, where nobody would see the banner.
            else await Tasks.Until(static () => !ApplicationManager.HidesScene, LifeToken);

            await Announce(Texts.Format("wave_number", SpawnContext.CurrentStageIndex + 1), "sounds/wave-start");
        }
        finally
        {
            SpawnContext.ForceUnpause();
        }
    }

    /// <summary>The banner takes its turn among whatever else stops the battle.</summary>
    Task ShowCleared()
    {
        var crossed = new TaskCompletionSource();
        GameplayStatesManager.RequestShowExistedPopup(() => Show().Forget(), AlertView.ExistingPopup, GameplayStatesType.WavePause);
        return crossed.Task;

        async Task Show()
        {
            try
            {
                await Announce(Texts.Translate("wave_cleared"), "sounds/reward");
            }
            finally
            {
                crossed.SetResult();
            }
        }
    }

    async Task Announce(string text, AssetRef<AudioClip> sound)
    {
        var crossing = AlertView.Show(text, sound);
        // A banner that this one has cut short has let go of the timeline.
        SpawnContext.ForcePause();
        await crossing;
        LifeToken.ThrowIfCancellationRequested();
    }
}
