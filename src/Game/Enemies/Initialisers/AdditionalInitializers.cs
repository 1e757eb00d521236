using ActionKit;

namespace Game;

/// <summary>What a tier does to an enemy besides giving it numbers.</summary>
public interface IAdditionalInitializer
{
    void Initialize(Character character);
}
