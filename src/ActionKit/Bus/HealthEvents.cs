namespace ActionKit;

/// <summary>One death for each life, and one revival for each <see cref="Health.Revive"/>.</summary>
public readonly record struct LifeEvent(Health Health, LifeEventKind Kind);

public enum LifeEventKind { Death, Revive }

/// <summary>All that is needed to show a hit. It comes before the death that the hit may cause.</summary>
/// <param name="Amount">After all factors.</param>
public readonly record struct DamageTakenEvent(
    Health Health, float Amount, SceneObject? Instigator, Vector3 Direction, bool Critical, NumberColour Colour);

/// <summary>What a damage number is for: <see cref="FloatingTextSpawner.Colours"/> has them in this order.</summary>
public enum NumberColour { Plain, Fire, Poison, Shock }
