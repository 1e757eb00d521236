namespace Sandbox;

/// <summary>One thing to try on the field.</summary>
/// <param name="Name">Chooses it on the command line.</param>
/// <param name="Begin">Called once the robot stands there with its weapon.</param>
public sealed record Page(string Name, Action<Arena> Begin)
{
    public string Address => $"sandbox/{Name}";

    /// <summary>Adds to the robot before it wakes.</summary>
    public Action<SceneObject>? Outfit { get; init; }
}

/// <summary>Every page, one a line.</summary>
public static class Pages
{
    public static List<Page> All { get; } =
    [
        new("fight", arena => arena.Object.Add(new Onslaught())),
        new("thick", arena => arena.Object.Add(new Onslaught { Seconds = 75 })),
        new("crowd", arena => arena.Object.Add(new SteadyCrowd())),
        new("armoury", arena => arena.Object.Add(new Armoury())),
        EnemyTrial.Of("foes", share: 1, "spider", "golem", "fire-mage", "champion-spider"),
        EnemyTrial.Of("boss", share: 1, "spider-lord"),
        EnemyTrial.Of("angry-boss", share: 0.14f, "spider-lord"),
        new("effects", EffectsTrial.Parade),
        EffectsTrial.Shooting(Game.StatusEffectType.Fire, Game.EquipmentSetBonusType.FireExplosion),
        EffectsTrial.Shooting(Game.StatusEffectType.Poison, Game.EquipmentSetBonusType.PoisonExplosion),
        EffectsTrial.Shooting(Game.StatusEffectType.Shock, Game.EquipmentSetBonusType.ShockExplosion),
        EffectsTrial.Shooting(Game.StatusEffectType.Freeze),
    ];

    /// <summary>One for each tier of each kind of enemy, named like "spider" and "spider-2".</summary>
    public static List<Page> Enemies { get; } = [.. GameEnemies.Named().Select(enemy => EnemyTrial.Of(enemy.Kind, enemy.Tier))];

    public static Page After(Page page) => All[(All.IndexOf(page) + 1) % All.Count];

    public static Catalogue Catalogue()
    {
        var catalogue = GameContent.Catalogue();
        foreach (var page in All.Concat(Enemies)) catalogue.AddScene(page.Address, () => ArenaScene.Build(page));
        catalogue.AddTemplate("sandbox/air-strike", Trial.AirStrike);
        Discs.Register(catalogue);
        return catalogue;
    }
}
