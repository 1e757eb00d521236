/*
 * Registers the flat pictures with the catalogue, each under an address made of a kind and a name.
 * Most tables go through AddIcons, which hands every entry to AddIcon; chests, heaps and piggies
 * register themselves. Rarity tiles come from Plates and skip IconArt.
 */
namespace Content;

/// <summary>All flat pictures: signs under "icons/...", and the things of the tables under the name of their kind.</summary>
public static class GameIcons
{
    static readonly Dictionary<string, Swatch> rarities = new()
    {
        ["common"] = Theme.Steel, ["uncommon"] = Theme.Green, ["rare"] = Theme.Blue, ["epic"] = Theme.Purple, ["legendary"] = Theme.Yellow,
    };

    public static void Register(Catalogue catalogue)
    {
        // These tables share the prefix "icons", so a name should occur in just one of them.
        catalogue.AddIcons("icons", RewardIcons.All.Concat(BattleIcons.All).Concat(ControlIcons.All).Concat(StatIcons.All)
            .Concat(EventIcons.All).Concat(RankIcons.All));
        ChestIcons.Register(catalogue);
        HeapIcons.Register(catalogue);
        PiggyIcons.Register(catalogue);
        catalogue.AddIcons("keys", RewardIcons.Keys);
        catalogue.AddIcons("robots", RobotPortraits.All);
        catalogue.AddIcons("skills", SkillIcons.All);
        catalogue.AddIcons("card-icons", CardIcons.All);
        catalogue.AddIcons("lands", LandPictures.All);
        catalogue.AddIcons("items", WeaponItemIcons.All.Concat(FrameItemIcons.All));
        catalogue.AddIcons("gear", GearIcons.All);
        catalogue.AddIcons("sets", TalentIcons.Sets);
        catalogue.AddIcons("talents", TalentIcons.All);
        foreach (var (name, swatch) in rarities) catalogue.Add($"rarities/{name}", () => Plates.Tile(swatch), kept: true);
    }

    /// <summary>
    /// The drawing function gets a new IconArt at each call, because parts pile up in it and a
    /// reused one would keep the earlier layers.
    /// </summary>
    internal static void AddIcon(this Catalogue catalogue, string address, Func<IconArt, IconArt> art) =>
        catalogue.Add(address, () => art(new IconArt()).ToSprite(), kept: true);

    internal static void AddIcons(this Catalogue catalogue, string kind, IEnumerable<KeyValuePair<string, Func<IconArt, IconArt>>> icons)
    {
        foreach (var (name, art) in icons) catalogue.AddIcon($"{kind}/{name}", art);
    }
}
