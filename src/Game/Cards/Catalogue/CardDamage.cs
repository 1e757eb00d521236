namespace Game;

/// <summary>The figure with which a new weapon's card says how much it hurts at its first level.</summary>
/// <param name="Amount">
/// Its hardest single hit, or what its steady hits add up to in a second. Before the robot's factor; 0 if it hurts nobody.
/// </param>
readonly record struct CardDamage(float Amount, bool IsPerSecond)
{
    /// <summary>Hits that follow each other within fewer seconds than that are felt as one stream, and one of them says nothing.</summary>
    const float LongestBeat = 1;

    public static CardDamage Of(Card card) => (card.Ability as ActiveAbilityData)?.Action switch
    {
        SpawnDamageableSpotsAction { Modifications: [var first, ..] } => Of(first.SpawnData),
        SpawnSpinningWeaponAction { Modifications: [var first, ..] } => Every(0, first.Data.Damage),
        SpawnCharacterEntitiesAction { Modifications: [var first, ..] } => Of(first.Data.WeaponData),
        UseWeaponAction { Modifications: [var first, ..] } => Of(first.WeaponData),
        _ => default,
    };

    static CardDamage Of(GeneralWeaponData? weapon)
    {
        var modules = (weapon as ProjectileWeaponData)?.AdditionalModules ?? [];
        float beat = modules.OfType<FlickeringProjectileModule>().FirstOrDefault()?.DamageCooldown ?? weapon?.TimeBetweenUses ?? 0;
        return modules.OfType<SpawnDamageableSpotModule>().Select(blast => Of(blast.SpawnData))
            .Append(Every(beat, weapon?.Damage ?? 0)).MaxBy(damage => damage.Amount);
    }

    static CardDamage Of(DamageVolley spots) => Every((spots.DamageSpotBehaviour as SpotBehaviour)?.Interval ?? 0, spots.Damage);

    /// <param name="beat">Seconds between two hits; 0 for a single one.</param>
    static CardDamage Every(float beat, float hit) => beat is > 0 and < LongestBeat ? new(hit / beat, true) : new(hit, false);
}
