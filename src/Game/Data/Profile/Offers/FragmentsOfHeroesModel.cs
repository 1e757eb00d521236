namespace ZElvoGames.PlayerProfile.Models;

/// <summary>The offers of robot fragments.</summary>
public sealed class FragmentsOfHeroesModel : Model
{
    public FragmentsOfHeroesData Data = new();
}
