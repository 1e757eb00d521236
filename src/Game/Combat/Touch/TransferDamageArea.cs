using ActionKit;

namespace Game;

/// <summary>Moves the damage of one area over to another, as from a thrown flask to its puddle.</summary>
public sealed class TransferDamageArea : Script
{
    public TouchDamage Source = null!, Target = null!;

    float storedDamage;

    public void TransferDamage()
    {
        // The source is empty after a transfer, until a new life gives it damage again.
        if (Source.MinDamage > 0) storedDamage = Source.MinDamage;
        Target.SetDamage(storedDamage);
        Target.Repeats = true;
        Target.RepeatCount = Source.RepeatCount;
        Target.RepeatInterval = Source.RepeatInterval;
        Source.Repeats = false;
        Source.SetDamage(0);
    }
}
