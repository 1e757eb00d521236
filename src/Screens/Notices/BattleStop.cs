namespace Screens;

/// <summary>Beside a popup that may open at any moment: a battle beneath waits until it has gone.</summary>
public sealed class BattleStop : Script
{
    protected override void OnActivated() => Objects.First<GameplayStatesManager>()?.RequestShowGUIPopup(
        () => Task.FromResult(Get<GUIPopup>()), GameplayStatesType.GamePaused);
}
