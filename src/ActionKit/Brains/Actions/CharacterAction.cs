/*
 * Caches two of the character's abilities in Initialise, while the character itself is read from
 * the brain at each use.
 */
namespace ActionKit;

/// <summary>An action that works the character of its brain.</summary>
public abstract class CharacterAction : BrainAction
{
    protected Character Character => Brain.Character ?? throw new ContentException($"{this}: expected a Character on or above its brain.");

    protected MovementAbility? Movement { get; private set; }
    protected OrientationAbility? Orientation { get; private set; }

    /// <summary>
    /// An override must call this, or both stay null and steering through them silently does
    /// nothing.
    /// </summary>
    public override void Initialise() =>
        (Movement, Orientation) = (Character.Ability<MovementAbility>(), Character.Ability<OrientationAbility>());
}
