/*
 * Copies a hit's values into a wound, then in later frames deals each repeat that falls due
 * through Health.Damage. Spent wounds are dropped, and death, revival or deactivation clears the
 * rest.
 */
namespace ActionKit;

/// <summary>The repeats of hits that a victim still has coming. They end with its life.</summary>
sealed class DamageOverTime : Script, ILifeListener
{
    readonly List<Wound> wounds = [];

    protected override int Order => FrameOrder.TouchDamage;

    public void Add(TouchDamage source, float damage)
    {
        // From 0 or below, Left would count down past 0 and the wound would never be removed.
        if (source.RepeatCount <= 0) return;
        wounds.Add(new Wound(damage, source.Dealer, source.FlickerDuration, source.NumberColour, source.RepeatInterval)
        {
            Left = source.RepeatCount,
            Due = Clock.Now + source.RepeatInterval,
        });
    }

    public void OnDeath() => wounds.Clear();

    public void OnRevive() => wounds.Clear();

    protected override void OnDeactivated() => wounds.Clear();

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;

        // A repeat may kill, which empties the list.
        for (int i = 0; i < wounds.Count; i++)
        {
            var wound = wounds[i];
            if (Clock.Now < wound.Due) continue;
            // Written back before the damage, because a death empties the list and this index with
            // it. Due advances from itself, so a late frame delays no later repeat.
            wounds[i] = wound with { Left = wound.Left - 1, Due = wound.Due + wound.Interval };
            // While the victim can take no damage, the repeat is spent without effect.
            Require<Health>().Damage(wound.Damage, wound.Owner, wound.Flicker, colour: wound.Colour);
        }
        wounds.RemoveAll(static wound => wound.Left == 0);
    }

    readonly record struct Wound(float Damage, SceneObject? Owner, float Flicker, NumberColour Colour, float Interval)
    {
        public int Left { get; init; }
        public float Due { get; init; }
    }
}
