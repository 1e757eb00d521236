using ActionKit;

namespace Game;

/// <summary>Gives a pooled enemy a fresh copy of its first weapon for each life, and destroys the copy of the life before.</summary>
sealed class WeaponRenewer
{
    Weapon? lastCopy;

    public T Renew<T>(WeaponHandler hand, T initial) where T : Weapon
    {
        var copy = Objects.Copy(initial.Object, hand.Object).Require<T>();
        // Only an active one takes the place of the held weapon.
        copy.Object.Active = true;
        Objects.Destroy(lastCopy.Live()?.Object);
        hand.InitialWeapon = lastCopy = copy;
        return copy;
    }
}
