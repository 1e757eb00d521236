using ActionKit;

namespace Game;

/// <summary>Keeps changes to a character's weapon out of the template that it came from.</summary>
public static class WeaponHandlerExtensions
{
    /// <summary>The initial weapon, safe to change: a template's is first replaced by an inactive copy under the handler.</summary>
    public static Weapon? OwnInitialWeapon(this WeaponHandler handler)
    {
        if (handler.InitialWeapon is { Object.Scene: null } specimen)
            handler.InitialWeapon = Objects.Build(() => Objects.Copy(specimen.Object).Inactive(), handler.Object).Require<Weapon>();
        return handler.InitialWeapon;
    }
}
