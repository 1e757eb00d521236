namespace Game;

/// <summary>The offers of robot fragments.</summary>
public sealed class FragmentsOfHeroesModel : Model
{
    public FragmentsOfHeroesData Data = new();
}

/// <summary>When the offers were last renewed. For a new player that is due.</summary>
public sealed class FragmentsOfHeroesData
{
    public DateTime LastUpdateTime = Clock.Utc.AddDays(-1);
}

/// <summary>Remembers when the offers of robot fragments were last renewed.</summary>
public sealed class FragmentsOfHeroesModelController : ModelController<FragmentsOfHeroesModel>
{
    public DateTime LastUpdateTime { get => Model.Data.LastUpdateTime; set => Set(ref Model.Data.LastUpdateTime, value); }
}
