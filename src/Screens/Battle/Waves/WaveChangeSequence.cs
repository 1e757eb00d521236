namespace Screens;

/// <summary>Holds the timeline between two waves: for the cleared banner, the break, and the next wave's number.</summary>
public sealed class WaveChangeSequence : Script
{
    public EnemySpawnContext SpawnContext = null!;
    public AlertView AlertView = null!;
    public WaveResultController WaveResultController = null!;
    public GameplayStatesManager GameplayStatesManager = null!;
    public AssetRef<AudioClip> StartSound, ClearedSound;

    public void ShowSequence()
    {
        SpawnContext.ForcePause();
        if (SpawnContext.CurrentStageIndex <= 0) ShowFirstWave().Forget();
        else GameplayStatesManager.RequestShowExistedPopup(ShowCleared, AlertView.ExistingPopup, GameplayStatesType.WavePause);
    }

    public void ShowWaveAlert()
    {
        SpawnContext.ForcePause();
        string text = Texts.Format("wave_number", SpawnContext.CurrentStageIndex + 1);
        AlertView.Show(text, SpawnContext.ForceUnpause, StartSound);
    }

    protected override void OnActivated() => SpawnContext.OnStageChanged += ShowSequence;
    protected override void OnDeactivated() => SpawnContext.OnStageChanged -= ShowSequence;

    // The timeline starts under the loading screen, where nobody would see the banner.
    async Task ShowFirstWave()
    {
        await Tasks.Until(() => !ServiceLocator.TryGetManager(out ApplicationManager? application) || !application.IsLoading, LifeToken);
        ShowWaveAlert();
    }

    void ShowCleared() =>
        AlertView.Show(Texts.Translate("wave_cleared"), () => WaveResultController.ShowWaveResult(ShowWaveAlert), ClearedSound);
}
