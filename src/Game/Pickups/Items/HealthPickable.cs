using ActionKit;

namespace Game;

/// <summary>Heals. It waits on the ground for as long as the robot is whole.</summary>
public sealed class HealthPickable : PickableItem, IConditionalPickable
{
    const float PerCent = 100;

    /// <summary><see cref="ReceivedHealth"/> counts in per cent of the picker's full health.</summary>
    public bool PercentFromFullHealth;

    public float ReceivedHealth;

    public bool SatisfyPickupCondition(SceneObject picker) =>
        picker.Get<Health>() is { } health && !Maths.Approx(health.Current, health.Maximum);

    public override bool CheckIfPickable() => base.CheckIfPickable() && SatisfyPickupCondition(CollidingObject!);

    protected override void Pick(SceneObject picker)
    {
        if (picker.Get<Health>() is not { } health) return;
        health.HealWithTalent(PercentFromFullHealth ? health.Initial * ReceivedHealth / PerCent : ReceivedHealth);
    }
}
