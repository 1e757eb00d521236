namespace Game;

/// <summary>How a skill or a card's weapon aims and fires.</summary>
public interface IAbilityPerformer
{
    void Initialize();
    void Destroy();
    void Apply(List<IAbilityPerformerModule> modules);

    /// <summary>The button went down.</summary>
    void OnStart();

    /// <param name="direction">Of the drag; length 1 is the whole reach.</param>
    void Update(Vector2 direction);

    /// <summary>Without aim, at a point of its own choice.</summary>
    void QuickPerform();

    /// <summary>Where the drag has led.</summary>
    void Perform();

    /// <summary>The aim was dropped.</summary>
    void Cancel();
}
