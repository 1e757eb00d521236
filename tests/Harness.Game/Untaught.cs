using Content;
using Game;

namespace Harness;

/// <summary>For all who begin with a new player but are not about the tutorial.</summary>
public static class Untaught
{
    /// <summary>The same content, but every new player has passed the tutorial at once.</summary>
    public static Catalogue WithoutTutorial(this Catalogue catalogue)
    {
        var authored = catalogue.Find(GameTables.Tutorial)!;
        catalogue.Remove(authored.Address);
        catalogue.Add(authored.Address, () => new TutorialConfig { TutorialActions = ((TutorialConfig)authored.Build()).TutorialActions });
        return catalogue;
    }
}
