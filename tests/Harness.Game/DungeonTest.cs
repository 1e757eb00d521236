/*
 * Starts the game with the shelf's content and enters a dungeon during construction, so the static
 * lookups have something to find.
 */
using ActionKit;
using Game;
using Xunit;

namespace Harness;

/// <summary>The whole game, in a fresh dungeon.</summary>
public class DungeonTest : GameTest
{
    public DungeonTest() : base(catalogue: GameContent.Catalogue().WithShelf())
    {
        try
        {
            EnterDungeon();
        }
        catch
        {
            // The base constructor's own catch no longer covers this step, and the engine is
            // already running.
            Dispose();
            throw;
        }
    }

    public static Character Robot => LevelManager.Player!;
    /// <summary>
    /// Looked up at each call, so it needs a loaded dungeon.
    /// </summary>
    public static SceneObject Rooms => Objects.First<RogueLikeEntryPoint>()!.RoomsRoot!;

    /// <summary>Each time laid out anew.</summary>
    protected static void EnterDungeon() =>
        Assert.True(Finish(Application.SwitchToScene(ExcursionScenes.Dungeon)), "The dungeon did not load.");
}
