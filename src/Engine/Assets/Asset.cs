namespace Engine;

/// <summary>Something authored that many objects share: a template, scene, sprite, mesh or sound.</summary>
[Shared]
public abstract class Asset
{
    /// <summary>Empty for one that was not loaded from the catalogue.</summary>
    public string Address { get; internal set; } = "";

    public override string ToString() => Address.Length > 0 ? Address : GetType().Name;
}
