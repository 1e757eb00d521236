/*
 * Fills the lines of an item's description from one call, which hands the item on to a step for
 * the main stat, one for the status effect and one for the set. The last two steps run only where
 * the layout has their view, and each hides its view when the item has nothing to show there.
 * Numbers are written with the formats of the shared robot stats config.
 */
namespace Game;

/// <summary>What an item of equipment gives: its stat, the effect of its shots, and the set it belongs to.</summary>
public sealed class DescriptionOfAbilityElement : Script
{
    public Label? NameText, RarityNameText;
    public EquipmentStatsView EquipmentStatsView = null!;
    public EquipmentStatsView? StatusEffectsView;
    public EquipmentSetInfoView? EquipmentSetView;
    public Sprite? DamageSprite, HealthSprite, SpeedSprite;

    static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();
    static RobotViewStatsConfig Stats => StatsExtensions.Config;

    /// <summary>
    /// A null item is logged and leaves the old contents standing. With onlyStats the name and
    /// rarity labels keep their text, while stat, effect and set are still redrawn.
    /// </summary>
    public void InitializeDescriptionOfAbilityElement(IEquipment? item, bool onlyStats)
    {
        if (item is null)
        {
            Log.Error("[DescriptionOfAbilityElement] Cannot initialize with null element");
            return;
        }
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
        // The same view may serve one item after another, so it is switched on as well as off.
        view.Object.Active = set is not null;
        if (set is null) return;
        // Compared by id; with no set equipped the left side is null, so the bonus is drawn faint.
        bool worn = Equipment.GetEquipmentSetDataByEquipped()?.Id == set.Id;
        view.UpdateEquipmentView(Texts.Translate(set.NameKey), Texts.Translate(set.DescriptionKey), worn);
    }

    /// <summary>
    /// Both hands share the attack line and Motion has speed; whatever other type comes falls
    /// through to health, so a new type would be shown as health until it gets its own case.
    /// </summary>
    void SetBaseEquipmentStats(IEquipment item)
    {
        (EquipmentStatsView.Icon.Sprite, string term, var stat) = item.Type switch
        {
            EquipmentType.LeftHandWeapon or EquipmentType.RightHandWeapon => (DamageSprite, "ATTACK", Stats.DamageViewData),
            EquipmentType.Motion => (SpeedSprite, "MOVE SPEED", Stats.SpeedViewData),
            _ => (HealthSprite, "HEALTH", Stats.HealthViewData),
        };
        // Written as the robot's own stat is, so that the player finds there what the item promises here.
        float gain = Equipment.GetAdditionalDamageByType(item.Id, item.Type);
        EquipmentStatsView.UpdateView(stat.ViewFormat.GetFormatedValue(gain), Texts.Translate(term));
    }

    void SetStatusEffectStats(EquipmentStatsView view, StatusEffectData effect)
    {
        view.Object.Active = effect.EffectType != StatusEffectType.None;
        if (!view.Object.Active) return;
        string term = $"ui.statusEffects.description.{effect.EffectType.ToString().ToLowerInvariant()}";
        ServiceLocator.GetManager<SpriteManager>().SetEffectTypeIcon(effect.EffectType, view.Icon, LifeToken);
        // An effect without a translated description keeps its icon and damage, and its text is
        // left empty rather than showing the raw key.
        view.UpdateView(Stats.DamageViewData.ViewFormat.GetFormatedValue(effect.Damage), Texts.Has(term) ? Texts.Translate(term) : "");
    }
}
