using ActionKit;

namespace Game;

/// <summary>Writes a record into a weapon. It does nothing unless both are there and of its kind.</summary>
public interface IWeaponConfigurator
{
    void Configure(Weapon? weapon, GeneralWeaponData? data);
}
