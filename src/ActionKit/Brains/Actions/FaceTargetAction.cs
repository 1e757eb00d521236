namespace ActionKit;

/// <summary>Keeps the model turning to the target, wherever the character walks.</summary>
public sealed class FaceTargetAction : CharacterAction
{
    public override void OnEnterState() => Perform();
    public override void Perform() => Orientation?.AimDirection = Brain.ToTarget;
    public override void OnExitState() => Orientation?.AimDirection = Vector3.Zero;
}
