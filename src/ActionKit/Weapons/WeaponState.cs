/*
 * Stages that Weapon.Enter switches between; Idle stays first, being State's default.
 */
namespace ActionKit;

public enum WeaponState { Idle, Start, DelayBeforeUse, Use, DelayBetweenUses, Stop, ReloadNeeded, ReloadStart, Reload, ReloadStop }
