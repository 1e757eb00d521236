using ActionKit;

namespace Game;

/// <summary>
/// The effect of a card. Each ability drives a copy of the authored action, so public fields are its settings and all else belongs to one
/// battle. The order is: <see cref="Initialize"/>, <see cref="Apply"/>, any upgrades and performances, perhaps <see cref="Remove"/>.
/// </summary>
public interface IAbilityAction
{
    /// <param name="level">From 1.</param>
    void Initialize(Character character, int level);

    void Apply();
    void Upgrade();
    void Perform();
    int GetMaxLevel();
    void Remove();
}

/// <summary>Is told the id of its card before it is initialised.</summary>
public interface IAbilityIdRequired
{
    void SetId(string id);
}
