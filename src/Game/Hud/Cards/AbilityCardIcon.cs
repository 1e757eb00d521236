namespace Game;

/// <summary>A card that the robot holds, in small; or an empty slot.</summary>
public sealed class AbilityCardIcon : Component
{
    public const string EvoText = "Evo";

    /// <summary>All that an empty slot lacks.</summary>
    public SceneObject ImageRoot = null!;

    public Image Image = null!, Background = null!;
    public Sprite? WeaponBackground, SkillBackground, SupplyBackground, EvolutionBackground;

    /// <summary>None where levels are never shown.</summary>
    public BaseLevelIndicator? LevelIndicator;

    /// <summary>Shows the weapon that evolves with this card.</summary>
    public SceneObject EvoRoot = null!;
    public Image EvoImage = null!;

    public void SetCard(Card? card, int level, bool showLevel, Card? weaponEvoCard, CancellationToken token)
    {
        EvoRoot.Active = weaponEvoCard is not null;
        ImageRoot.Active = card is not null;
        if (card is null) return;

        weaponEvoCard?.MetaData.ImageReference.SetLoadedSprite(EvoImage, token);
        card.MetaData.ImageReference.SetLoadedSprite(Image, token);
        Background.Sprite = card.IsEvolution ? EvolutionBackground
            : card.Id == CurrentRun.SkillId ? SkillBackground
            : card.MetaData.Type == CardType.Weapon ? WeaponBackground : SupplyBackground;
        SetupLevel(card, level, showLevel);
    }

    public void SetupLevel(Card card, int level, bool isActive)
    {
        LevelIndicator?.Object.Active = isActive;
        LevelIndicator?.SetLevel(card.IsEvolution ? EvoText : $"{level}");
    }
}

/// <summary>The level badge of a held card. Its layout fits the plate to the text.</summary>
public sealed class BaseLevelIndicator : Component
{
    public Label Text = null!;

    public void SetLevel(string text) => Text.Text = text;
}
