namespace ActionKit;

/// <summary>Keeps an object active for as long as its state lasts.</summary>
public sealed class ActivateAction : BrainAction
{
    public SceneObject? Target;

    public override void OnEnterState() => Target?.Active = true;
    public override void OnExitState() => Target.Live()?.Active = false;
}
