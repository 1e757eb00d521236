namespace Game;

/// <summary>A card that the robot holds. Levels count from 1.</summary>
public interface IAbility
{
    string Id { get; set; }
    int CurrentLevel { get; set; }
    int MaxLevel { get; set; }

    void Apply();
    void Remove();
    void Upgrade();
}

/// <summary>An ability that is asked every frame whether its time has come.</summary>
public interface IUpdatableAbility : IAbility
{
    void Update();
}
