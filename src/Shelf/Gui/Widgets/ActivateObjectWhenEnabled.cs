namespace Game;

/// <summary>Shows another object whenever its own is shown.</summary>
public sealed class ActivateObjectWhenEnabled : Script
{
    public SceneObject? TargetObject;

    protected override void OnActivated() => TargetObject?.Active = true;
}
