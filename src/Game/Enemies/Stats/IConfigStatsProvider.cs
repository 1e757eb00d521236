namespace Game;

/// <summary>What is authored for one kind of enemy.</summary>
public interface IConfigStatsProvider
{
    FullResistance GetFullResistance();
}
