/*
 * Configure writes a data record onto a character in a fixed order, and the record's additional
 * modules run last, so they find scale, health, speed and weapons already set and can alter them.
 */
using ActionKit;

namespace Game;

/// <summary>Shapes a spawned ally after its record, and brings it to life.</summary>
public class SimpleCharacterConfigurator
{
    public virtual void Configure(Character character, CharacterData data)
    {
        character.Transform.LocalScale = new(data.CharacterSizeScale);
        ConfigureHealth(character, data);
        ConfigureMovement(character, data);
        ConfigureWeapon(character, data);
        foreach (var module in data.AdditionalModules) module.Configure(character);
    }

    protected virtual void ConfigureHealth(Character character, CharacterData data)
    {
        var health = character.Require<Health>();
        health.SetFull(data.Health);
        health.Revive();
    }

    /// <summary>
    /// A character without a MovementAbility is passed over, as the null-conditional assignment
    /// then does nothing.
    /// </summary>
    protected virtual void ConfigureMovement(Character character, CharacterData data) =>
        character.Ability<MovementAbility>()?.WalkSpeed = data.MovementSpeed;

    protected virtual void ConfigureWeapon(Character character, CharacterData data)
    {
        if (data.WeaponData is null) return;

        var configurator = new WeaponConfiguratorWrapper();
        // A weapon already held is configured as it is; OwnInitialWeapon is called only when
        // CurrentWeapon is null, and a handler that yields neither is skipped.
        foreach (var handler in character.AbilitiesOf<WeaponHandler>())
            if ((handler.CurrentWeapon ?? handler.OwnInitialWeapon()) is { } weapon) configurator.Configure(weapon, data.WeaponData);
    }
}
