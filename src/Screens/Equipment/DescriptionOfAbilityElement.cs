namespace Screens;

/// <summary>
/// What an item of equipment gives: its stat, the effect of its shots, and the set it belongs to.
/// Each popup lays out the parts that it wants, and then holds this.
/// </summary>
public sealed class DescriptionOfAbilityElement : Script
{
    const float RarityWidth = 360, RarityHeight = 68;

    internal Label? NameText, RarityNameText;
    internal EquipmentStatsView EquipmentStatsView = null!;
    internal EquipmentStatsView? StatusEffectsView;

    /// <summary>The effect of an item that would give way to one without it.</summary>
    internal EquipmentStatsView? LostEffectView;

    /// <summary>Wears the colour of the rarity.</summary>
    internal Image? RarityPlate;

    EquipmentSetInfoView? equipmentSetView;

    static EquipmentManager Equipment => ServiceLocator.GetManager<EquipmentManager>();
    static RobotViewStatsConfig Stats => StatsExtensions.Config;

    public SceneObject Name() => Ui.Label(size: Theme.ButtonText).Filling().As(out NameText);

    /// <summary>White on a plate, since the colours of the rarities are too dark for lettering on a popup.</summary>
    public SceneObject Rarity() => Ui.Plaque(RarityHeight, Ui.Label().As(out RarityNameText), out RarityPlate).Wide(RarityWidth);

    public SceneObject Gains() => RobotWidgets.Section(
        EquipmentStatsView.Build().As(out EquipmentStatsView),
        EquipmentStatsView.Build().As(out StatusEffectsView),
        EquipmentStatsView.Build().Inactive().As(out LostEffectView));

    public SceneObject SetLine() => EquipmentSetInfoView.Build().As(out equipmentSetView);

    /// <param name="worn">Would give way to the item; its gain then stands before that of the item.</param>
    public void InitializeDescriptionOfAbilityElement(IEquipment? item, bool onlyStats, IEquipment? worn = null)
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
            RarityPlate?.Colour = CardUI.SwatchOf(item.Rarity).Bottom;
        }
        SetBaseEquipmentStats(item, worn);
        if (StatusEffectsView is { } effectView) SetStatusEffectStats(effectView, item.EffectData);
        if (worn is not null) CompareEffects(item.EffectData, worn.EffectData);
        if (equipmentSetView is { } setView) SetEquipmentSetStats(setView, item, replaces: worn is not null);
    }

    /// <summary>The picture and the name of the stat that an item raises, and by how much.</summary>
    internal static (string Icon, string Term, string Gain) GainOf(IEquipment item)
    {
        var (icon, term, type) = item.Type switch
        {
            EquipmentType.LeftHandWeapon or EquipmentType.RightHandWeapon => ("icons/swords", "ATTACK", StatType.Damage),
            EquipmentType.Motion => ("icons/speed", "MOVE SPEED", StatType.Speed),
            _ => ("icons/heart", "HEALTH", StatType.Health),
        };
        // Written as the robot's own stat is, so that the player finds there what the item promises here.
        var stat = RobotStatsContext.GetStat(type).GetStatViewData(ServiceLocator.GetManager<VehicleManager>().GetSelectedRobot());
        return (icon, term, (stat with { Value = Equipment.GetAdditionalDamageByType(item.Id, item.Type), Times = 1 }).Written);
    }

    static void SetEquipmentSetStats(EquipmentSetInfoView view, IEquipment item, bool replaces)
    {
        var set = Equipment.GetEquipmentSetDataByInvolvedEquipment(item.Id);
        view.Object.Active = set is not null;
        if (set is null) return;
        int worn = Equipment.GetEquipment().EquipedItems
            .Count(piece => Equipment.GetEquipmentSetDataByInvolvedEquipment(piece.Id)?.Id == set.Id);
        var whole = replaces ? Equipment.GetEquipmentSetDataByEquipped() : null;
        view.UpdateEquipmentView(set, worn, lost: whole?.Id == set.Id ? null : whole);
    }

    void SetBaseEquipmentStats(IEquipment item, IEquipment? worn)
    {
        var (icon, term, gain) = GainOf(item);
        EquipmentStatsView.Icon.Sprite = Assets.Load<Sprite>(icon);
        EquipmentStatsView.UpdateView(gain, Texts.Translate(term));
        if (worn is not null) EquipmentStatsView.CompareWith(GainOf(worn).Gain, item.GetDifference(worn));
    }

    void SetStatusEffectStats(EquipmentStatsView view, StatusEffectData effect)
    {
        view.Object.Active = effect.EffectType != StatusEffectType.None;
        if (!view.Object.Active) return;
        string term = $"ui.statusEffects.description.{effect.EffectType.ToString().ToLowerInvariant()}";
        ServiceLocator.GetManager<SpriteManager>().SetEffectTypeIcon(effect.EffectType, view.Icon, LifeToken);
        view.UpdateView(Written(effect), Texts.Has(term) ? Texts.Translate(term) : "");
    }

    void CompareEffects(StatusEffectData effect, StatusEffectData worn)
    {
        if (effect.EffectType == worn.EffectType)
        {
            StatusEffectsView?.CompareWith(Written(worn), effect.Damage.CompareTo(worn.Damage));
        }
        else if (LostEffectView is { } lost)
        {
            SetStatusEffectStats(lost, worn);
            lost.ShowLoss();
        }
    }

    /// <summary>As the robot's enemies feel it now: it grows with the robot.</summary>
    static string Written(StatusEffectData effect) => Stats.DamageViewData.ViewFormat.GetFormattedValue(
        effect.AtLevel(new RobotStanding(ServiceLocator.GetManager<VehicleManager>().GetSelectedRobot()).Level).Damage);
}

/// <summary>One gain of an item.</summary>
public sealed class EquipmentStatsView : Component
{
    internal Image Icon = null!;
    internal Label? DescriptionText;
    internal Label CountText = null!;

    public static SceneObject Build()
    {
        var view = new EquipmentStatsView();
        var line = RobotWidgets.Line(Theme.LabelText, out view.Icon, out view.DescriptionText, out view.CountText);
        view.CountText.Colour = Theme.Good;
        return line.With(view);
    }

    public void UpdateView(string value, string description)
    {
        DescriptionText?.Text = description;
        CountText.Text = $"+{value}";
    }

    /// <summary>Puts the gain that would be lost before the one that is shown.</summary>
    public void CompareWith(string lost, int difference) => CountText.Text = Comparison.Write($"+{lost}", CountText.Text, difference);

    /// <summary>Nothing would be left of the gain that is shown.</summary>
    public void ShowLoss() => CountText.Text = Comparison.Write(CountText.Text, "0", difference: -1);
}

/// <summary>The bonus of an item's set, faint until the whole set is worn.</summary>
public sealed class EquipmentSetInfoView : Component
{
    const float AlfaWhenNotActive = 0.75f;

    readonly UiGroup group = new();
    Label nameText = null!, wornText = null!, lossText = null!;

    public static SceneObject Build()
    {
        var view = new EquipmentSetInfoView();
        return Ui.Column(gap: 4,
                Ui.Paragraph(size: Theme.SmallText + 2).Tinted(Theme.Gold).Filling().As(out view.wornText),
                Ui.Paragraph().Tinted(Colour.White).Filling().As(out view.nameText).With(view.group),
                Ui.Paragraph().Tinted(Theme.Bad).Filling().Inactive().As(out view.lossText))
            .Filling().With(view);
    }

    /// <summary>The set's name, and what it does.</summary>
    public static string Describe(EquipmentSetData set) => $"{Texts.Translate(set.NameKey)}: {Texts.Translate(set.DescriptionKey)}";

    /// <param name="worn">How many of its pieces the robot has on.</param>
    /// <param name="lost">The whole set that the robot has on, if the item would break it.</param>
    public void UpdateEquipmentView(EquipmentSetData set, int worn, EquipmentSetData? lost)
    {
        int all = EquipmentConfig.Slots.Count;
        (nameText.Text, group.Alpha) = (Describe(set), worn == all ? 1 : AlfaWhenNotActive);
        wornText.Text = Texts.Format("item.setBonus", worn, all);
        lossText.Object.Active = lost is not null;
        if (lost is not null) lossText.Text = Texts.Format("item.setBonus.lost", Texts.Translate(lost.NameKey));
    }
}
