using Game;

namespace Content;

/// <summary>One kind of enemy, as its folder hands it to the game.</summary>
/// <param name="Name">Of its template, its portraits and its numbers in <c>Data/enemies/kinds</c>.</param>
/// <param name="Land">The id of the location where it is at home, whose ground its colours are made for.</param>
/// <param name="Make">Builds it but for how it looks in a crowd.</param>
/// <param name="Portraits">One for each tier: from the front, with the outline and colours by which it is known.</param>
public sealed record EnemyKind(
    ConcreteEnemyType Type, string Name, string Land, Func<SceneObject> Make, params Func<IconArt, IconArt>[] Portraits)
{
    /// <summary>A kind whose tiers differ by palette, with one drawing for all their portraits.</summary>
    public EnemyKind(
        ConcreteEnemyType type, string name, string land, Func<SceneObject> make,
        EnemyPalette[] palettes, Func<IconArt, EnemyPalette, IconArt> portrait)
        : this(type, name, land, make, [.. palettes.Select(palette => InPalette(portrait, palette))]) { }

    public bool IsBoss { get; init; }

    /// <summary>It comes in hundreds, so its model must be very cheap, and all others are shown to stand out of it.</summary>
    public bool IsFodder { get; init; }

    /// <summary>It never hurts the robot.</summary>
    public bool IsHarmless { get; init; }

    /// <summary>That of the line round it, if kinds that come together would else look alike.</summary>
    public Colour? Rim { get; init; }

    /// <summary>Registers what it alone needs by address: its sounds, its shots, the pieces that it breaks into.</summary>
    public Action<Catalogue>? Extras { get; init; }

    public string Address => $"enemies/{Name}";
    public string Table => $"enemies/kinds/{Name}";

    /// <summary>Those that differ to the eye. A boss of the Rift has more, up to the last.</summary>
    public IEnumerable<TierType> Tiers => Portraits.Select((_, index) => TierType.Tier1 + index);

    /// <summary>"spider" for the first tier, "spider-2" for the second.</summary>
    public string NameOf(TierType tier) => tier == TierType.Tier1 ? Name : $"{Name}-{tier - TierType.Tier1 + 1}";

    public string PortraitOf(TierType tier) => $"portraits/{NameOf(tier)}";

    /// <summary>The further tiers of a boss wear the last drawing, with a shard of the Rift for each.</summary>
    public void AddPortraits(Catalogue catalogue)
    {
        foreach (var (tier, portrait) in Tiers.Zip(Portraits)) catalogue.AddIcon(PortraitOf(tier), portrait);
        if (!IsBoss) return;
        foreach (var (index, tier) in Enum.GetValues<TierType>().Except(Tiers).Index())
            catalogue.AddIcon(PortraitOf(tier), art => Portraits[^1](art).Shards(index + 1));
    }

    /// <summary>Builds it as a battle shows it: fodder is one calm crowd with faint warnings, and all others wear a rim.</summary>
    public SceneObject Build()
    {
        var enemy = Make();
        if (enemy.Find("Figure") is not { } figure) return enemy;
        if (IsFodder)
        {
            figure.Receding();
            enemy.WarningFaintly();
        }
        else figure.StandingOut(IsBoss ? BossBody.Rim : EnemyBody.Rim with { Rim = Rim ?? EnemyBody.Rim.Rim });
        return enemy;
    }

    /// <summary>Fills in what follows from its name, and so stands in the file of its numbers only where it differs.</summary>
    public void Complete(EnemyStatsConfigProvider enemy)
    {
        if (!enemy.TemplateReference.IsValid) enemy.TemplateReference = Address;
        if (enemy.Config.Name == "") enemy.Config.Name = $"{Type}";
        foreach (var tier in enemy.Config.TierStatsList)
            Complete(tier.Tier, ref tier.EnemyNameKey, ref tier.EnemyDescriptionKey, ref tier.EnemyIconReference);
    }

    public void Complete(BossStatsConfigProvider boss)
    {
        if (!boss.TemplateReference.IsValid) boss.TemplateReference = Address;
        if (boss.Config.Name == "") boss.Config.Name = $"{Type}";
        foreach (var tier in boss.Config.TierStatsList)
            Complete(tier.Tier, ref tier.BossNameKey, ref tier.BossDescriptionKey, ref tier.EnemySpriteReference);
    }

    void Complete(TierType tier, ref string name, ref string about, ref AssetRef<Sprite> portrait)
    {
        if (name == "") name = $"enemy.{NameOf(tier)}";
        if (about == "") about = $"{name}.about";
        if (!portrait.IsValid) portrait = PortraitOf(tier);
    }

    static Func<IconArt, IconArt> InPalette(Func<IconArt, EnemyPalette, IconArt> portrait, EnemyPalette palette) =>
        art => portrait(art, palette);
}
