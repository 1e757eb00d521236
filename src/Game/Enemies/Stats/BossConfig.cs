namespace Game;

/// <summary>The numbers of one kind of boss.</summary>
[Shared]
public sealed class BossConfig
{
    public FullResistance FullResistance = new();
}
