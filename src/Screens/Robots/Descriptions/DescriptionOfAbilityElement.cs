/*
 * Writes what an item gives into the views assigned to it: the base stat, then the status effect,
 * then the set. InitializeDescriptionOfAbilityElement is the way in and hands each view to its own
 * method. The base view is required, while the other two and both labels may be null and are then
 * passed over. The effect and set views are hidden when the item has nothing for them, and shown
 * again when it has.
 */
namespace Screens;

/// <summary>What an item of equipment gives: its stat, the effect of its shots, and the set it belongs to.</summary>
public sealed class DescriptionOfAbilityElement : Script
{
    /// <summary>From the values of the rules to the numbers that the player reads.</summary>
    const float DamageFactor = 100, HealthFactor = 10, SpeedFactor = 100, EffectFactor = 10;

    public Label? NameText, RarityNameText;
    public EquipmentStatsView EquipmentStatsView = null!;
    public EquipmentStatsView? StatusEffectsView;
    public EquipmentSetInfoView? EquipmentSetView;
    public Sprite? DamageSprite, HealthSprite, SpeedSprite;

    static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();

    public void InitializeDescriptionOfAbilityElement(IEquipment? item, bool onlyStats)
    {
        if (item is null)
        {
            Log.Error("[DescriptionOfAbilityElement] Cannot initialize with null element");
            return;
        }
        // With onlyStats the name and rarity keep their former text, but the stats, effect and set
        // are still written.
        if (!onlyStats)
        {
            NameText?.Text = Texts.Translate(item.NameKey);
            RarityNameText?.Text = item.GetRarityTitle();
        }
        SetBaseEquipmentStats(item);
        if (StatusEffectsView is { } effectView) SetStatusEffectStats(effectView, item.EffectData);
        if (EquipmentSetView is { } setView) SetEquipmentSetStats(setView, item);
    }

    static void SetEquipmentSetStats(EquipmentSetInfoView view, IEquipment item)
    {
        var set = Equipment.GetEquipmentSetDataByInvolvedEquipment(item.Id);
        view.Object.Active = set is not null;
        if (set is null) return;
        // With no complete set worn the left side is null, which equals no set's id, so the line
        // shows as not worn.
        bool worn = Equipment.GetEquipmentSetDataByEquipped()?.Id == set.Id;
        view.UpdateEquipmentView(Texts.Translate(set.NameKey), Texts.Translate(set.DescriptionKey), worn);
    }

    void SetBaseEquipmentStats(IEquipment item)
    {
        (EquipmentStatsView.Icon.Sprite, string term, float factor) = item.Type switch
        {
            EquipmentType.LeftHandWeapon or EquipmentType.RightHandWeapon => (DamageSprite, "ATTACK", DamageFactor),
            EquipmentType.Motion => (SpeedSprite, "MOVE SPEED", SpeedFactor),
            _ => (HealthSprite, "HEALTH", HealthFactor),
        };
        // The result serves health and speed as well as damage, in spite of the method's name. The
        // factor is applied before rounding: 0.12 on a weapon reads 12, and 1.2 on an item of
        // health also reads 12.
        float gain = Equipment.GetAdditionalDamageByType(item.Id, item.Type);
        EquipmentStatsView.UpdateView(Maths.RoundToInt(gain * factor), Texts.Translate(term));
    }

    void SetStatusEffectStats(EquipmentStatsView view, StatusEffectData effect)
    {
        view.Object.Active = effect.EffectType != StatusEffectType.None;
        if (!view.Object.Active) return;
        // The key ends in the effect's enum name in lower case, so renaming a member changes the
        // key. A key without a text gives an empty description.
        string term = $"ui.statusEffects.description.{effect.EffectType.ToString().ToLowerInvariant()}";
        ServiceLocator.GetManager<SpriteManager>().SetEffectTypeIcon(effect.EffectType, view.Icon, LifeToken);
        view.UpdateView(Maths.RoundToInt(effect.Damage * EffectFactor), Texts.Has(term) ? Texts.Translate(term) : "");
    }
}
