namespace Content;

/// <summary>All icons, under "icons/...".</summary>
public static class GameIcons
{
    public static void Register(Catalogue catalogue)
    {
        foreach (var (name, art) in RewardIcons.All.Concat(BattleIcons.All).Concat(ControlIcons.All))
            catalogue.Add($"icons/{name}", () => art(new IconArt()).ToSprite(), kept: true);
    }
}
