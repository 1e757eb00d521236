/*
 * Sets the experience picker and the attraction of pickups to the same state, and skips whichever
 * the character lacks.
 */
using ActionKit;

namespace Game;

/// <summary>Whether it collects experience for the robot.</summary>
public sealed class ProxyExpPickerModule : IAdditionalCharacterModule
{
    public bool Enabled;

    public void Configure(Character character)
    {
        character.Get<ProxyExpPicker>()?.Enabled = Enabled;
        character.Get<CharacterAttractPickups>()?.Enabled = Enabled;
    }
}
