using ActionKit;

namespace Game;

/// <summary>A weapon has at most one invoker of each kind, whichever modules and levels ask for it.</summary>
static class Invokers
{
    extension(ProjectileWeapon weapon)
    {
        /// <summary>Also on an inactive weapon. Those that serve its trail or its second weapon are not its own.</summary>
        public T? FindInvoker<T>() where T : Component
        {
            var trails = weapon.AllInChildren<SpawnDamageOnLiveProjectile>(inactiveToo: true);
            return weapon.AllInChildren<T>(inactiveToo: true)
                .FirstOrDefault(invoker => WeaponOf(invoker) == weapon && trails.All(trail => trail.SpawnInvoker != (Component)invoker));
        }

        public T FindOrAttachInvoker<T>(AssetRef<Template> template) where T : Component =>
            weapon.FindInvoker<T>() ?? Objects.Create<T>(AssetLoaderService.GetSceneObjectAsset(template), weapon.Object);
    }

    static Weapon? WeaponOf(Component invoker) => invoker is UseWeaponInvoker second ? second.Observed : invoker.InParents<Weapon>();
}
