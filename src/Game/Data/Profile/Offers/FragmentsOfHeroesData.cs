namespace Game;

/// <summary>When the offers were last renewed. For a new player that is due.</summary>
public sealed class FragmentsOfHeroesData
{
    public DateTime LastUpdateTime = Clock.Utc.AddDays(-1);
}
