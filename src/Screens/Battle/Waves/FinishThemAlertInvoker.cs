namespace Screens;

/// <summary>Calls for the hunt when a wave's time is up and some of its enemies live.</summary>
public sealed class FinishThemAlertInvoker : Component
{
    public EnemySpawnContext SpawnContext = null!;
    public AlertView AlertView = null!;
    public AssetRef<AudioClip> Sound;

    public void ShowAlert() => AlertView.Show(Texts.Translate("finish_them"), sound: Sound);

    protected override void OnActivated() => SpawnContext.OnStageEnded += ShowAlert;
    protected override void OnDeactivated() => SpawnContext.OnStageEnded -= ShowAlert;
}
