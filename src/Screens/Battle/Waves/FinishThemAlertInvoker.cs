namespace Screens;

/// <summary>Calls for the hunt when a wave's time is up and some of its enemies live.</summary>
public sealed class FinishThemAlertInvoker(EnemySpawnContext spawns, AlertView banner) : Component
{
    protected override void OnActivated() => spawns.OnStageEnded += ShowAlert;
    protected override void OnDeactivated() => spawns.OnStageEnded -= ShowAlert;

    void ShowAlert() => banner.Show(Texts.Translate("finish_them"), "sounds/hunt");
}
