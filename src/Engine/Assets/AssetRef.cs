namespace Engine;

/// <summary>Names an asset without loading it. An empty reference is legal.</summary>
public readonly record struct AssetRef<T> where T : class
{
    readonly string? address;

    public AssetRef(string? address) => this.address = string.IsNullOrEmpty(address) ? null : address;

    public string Address => address ?? "";
    public bool IsValid => address is not null;

    public static implicit operator AssetRef<T>(string? address) => new(address);

    public override string ToString() => Address;
}
