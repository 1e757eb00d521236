namespace Game;

/// <summary>The base with everything that it can ever put up.</summary>
[Shared]
public sealed class SphereBaseConfig
{
    public SphereBaseData BaseData = new();
}
