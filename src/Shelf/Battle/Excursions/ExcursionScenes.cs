using Content;
using ActionKit;

namespace Screens;

/// <summary>The battles that no land leads to, with what the game would need to enter them.</summary>
public static class ExcursionScenes
{
    public const string Dungeon = "scenes/dungeon", SphereBase = "scenes/sphere-base";

    /// <summary>For the dungeon, where a robot gains no levels.</summary>
    public static ManagerSet DungeonManagers { get; } = GameManagers.ListBattle("managers/excursion", ExcursionPickups.WithoutLevels);

    /// <summary>For the base, where crystals are spent on buildings.</summary>
    public static ManagerSet BaseManagers { get; } = GameManagers.ListBattle("managers/sphere-base", ExcursionPickups.WithPoints);

    extension(Catalogue catalogue)
    {
        public Catalogue WithExcursions()
        {
            ExcursionPickups.Register(catalogue);
            DungeonManagers.Register(catalogue);
            BaseManagers.Register(catalogue);
            catalogue.AddScene(Dungeon, DungeonScene.Build);
            catalogue.AddScene(SphereBase, BaseScene.Build);
            return catalogue;
        }
    }
}
