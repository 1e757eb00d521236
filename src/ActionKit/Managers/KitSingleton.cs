namespace ActionKit;

/// <summary>A component of which a scene has one. Whoever overrides its creation or destruction calls the base.</summary>
public abstract class KitSingleton<T> : Script where T : KitSingleton<T>
{
    static readonly List<T> living = [];

    /// <summary>The newest that has woken and is not destroyed.</summary>
    public static T? Instance => living.Count > 0 ? living[^1] : null;

    protected override void OnCreated() => living.Add((T)this);

    protected override void OnDestroyed() => living.Remove((T)this);
}
