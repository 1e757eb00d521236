namespace Game;

/// <summary>What is authored for one kind of boss.</summary>
[Shared]
public class BossStatsConfigProvider : IConfigStatsProvider
{
    public BossConfig Config = new();

    public FullResistance GetFullResistance() => Config.FullResistance;
}
