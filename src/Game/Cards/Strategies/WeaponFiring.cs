using ActionKit;

namespace Game;

public static class WeaponFiring
{
    /// <summary>One use, with its whole burst.</summary>
    public static void FireOnce(this Weapon weapon)
    {
        weapon.InputStart();
        weapon.InputStop();
    }
}
