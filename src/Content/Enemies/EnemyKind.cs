using Game;

namespace Content;

/// <summary>One kind of enemy, as its folder hands it to the game.</summary>
/// <param name="Name">Of its template, its portrait and its numbers in <c>Data/enemies/kinds</c>.</param>
/// <param name="Portrait">From the front, with the outline and the colours by which it is known in battle.</param>
public sealed record EnemyKind(ConcreteEnemyType Type, string Name, Func<SceneObject> Build, Func<IconArt, IconArt> Portrait)
{
    public bool IsBoss { get; init; }

    /// <summary>Registers what it alone needs by address: its sounds, its shots, the pieces that it breaks into.</summary>
    public Action<Catalogue>? Extras { get; init; }

    public string Address => $"enemies/{Name}";

    public string Table => $"enemies/kinds/{Name}";
}
