namespace Game;

/// <summary>Finds the figure with which a new weapon's card says how much it hurts.</summary>
static class CardDamage
{
    /// <summary>The damage of its hardest single hit at the first level, before the robot's factor; 0 if it hurts nobody.</summary>
    public static float OfFirstLevel(Card card) => (card.Ability as ActiveAbilityData)?.Action switch
    {
        SpawnDamagableSpotsAction { Modifications: [var first, ..] } => first.SpawnData.Damage,
        SpawnSpinningWeaponAction { Modifications: [var first, ..] } => first.Data.Damage,
        SpawnCharacterEntitiesAction { Modifications: [var first, ..] } => Of(first.Data.Weapondata),
        UseWeaponAction { Modifications: [var first, ..] } => Of(first.WeaponData),
        _ => 0,
    };

    static float Of(GeneralWeaponData? weapon)
    {
        var blasts = (weapon as ProjectileWeaponData)?.AdditionalModules.OfType<SpawnDamageableSpotModule>() ?? [];
        return blasts.Select(blast => blast.SpawnData.Damage).Append(weapon?.Damage ?? 0).Max();
    }
}
