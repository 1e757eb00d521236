namespace ActionKit;

/// <summary>Something that a character can do. It sits on the character or below it, and may be added at any time.</summary>
public abstract class CharacterAbility : Script, ILifeListener
{
    public Character Character => field ??= InParents<Character>()
        ?? throw new ContentException($"{this}: expected a {nameof(Character)} on or above its object.");

    protected override int Order => FrameOrder.Abilities;

    public virtual void OnDeath() { }

    public virtual void OnRevive() { }

    /// <summary>Each frame in which time passes, whatever the character's condition.</summary>
    protected virtual void Process(float dt) { }

    protected sealed override void OnFrame(float dt)
    {
        if (dt > 0) Process(dt);
    }
}
