/*
 * Adds shortcuts to combat types through extension blocks, so callers use them like members of
 * those types. They keep no state: apart from one constant answer, they forward to the extended
 * type with some arguments already chosen.
 */
using ActionKit;

namespace Game;

public static class CombatExtensions
{
    extension(BuffContext buffs)
    {
        // The spread copies the active buffs first, so the removal works from a list that does not
        // shrink under it.
        public void RemoveAllBuffs() => buffs.RemoveBuffs([.. buffs.Active]);
    }

    extension(FlickeringDamageOnTouch areas)
    {
        public void StopFlickering(bool switchOff)
        {
            areas.StopFlickering();
            if (switchOff) areas.SetCollidersActive(false);
        }
    }

    extension(TalentsExtensions)
    {
        public static float GetCritDamageMultiplier() =>
            TalentsExtensions.GetAbilityValueMultiplierWithStartValue(TalentType.RobotCritDamage, CriticalDamageStat.Base);

        public static float GetCritDamageChanceValue() =>
            TalentsExtensions.GetAbilityValueMultiplierWithStartValue(TalentType.RobotCritChance, CriticalChanceStat.Base);
    }

    extension(PointersManager pointers)
    {
        public AssetRef<Template> GetPointerTemplateReference(PointType type) => pointers.Config.GetPointerPrefabReference(type);
    }

    extension(ProjectileRedirectManager)
    {
        /// <summary>No location has one.</summary>
        public static bool HasNavMesh => false;
    }

    extension(HealthBarManager bars)
    {
        // Takes the first configured entry, so the order of the list matters and an empty list
        // throws.
        public AssignableHealthBar GetProgressBar() => bars.GetProgressBarByProperties(bars.HealthBarProperties[0]);

        // With two entries for one target the earlier wins; with none, First throws.
        public AssignableHealthBar GetProgressBar(HealthBarTarget target) =>
            bars.GetProgressBarByProperties(bars.HealthBarProperties.First(property => property.Target == target));
    }
}
