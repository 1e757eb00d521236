/*
 * Turns one scene object on and the other off; either may be unset.
 */
namespace Game;

/// <summary>Shows one of two objects.</summary>
public sealed class TwoStateActiveElement : Component
{
    public SceneObject? Active, Inactive;

    public void SetActive(bool active)
    {
        Active?.Active = active;
        Inactive?.Active = !active;
    }
}
