namespace Game;

/// <summary>Remembers when the offers of robot fragments were last renewed.</summary>
public sealed class FragmentsOfHeroesModelController : ModelController<FragmentsOfHeroesModel>
{
    public DateTime LastUpdateTime { get => Model.Data.LastUpdateTime; set => Set(ref Model.Data.LastUpdateTime, value); }
}
