/*
 * Starts the game with an extended catalogue and loads the sphere base; the static properties look
 * up its current objects at each access.
 */
using ActionKit;
using Game;
using Xunit;

namespace Harness;

/// <summary>The whole game, at the sphere base.</summary>
public class BaseTest : GameTest
{
    public BaseTest() : base(catalogue: GameContent.Catalogue().WithShelf())
    {
        try
        {
            Assert.True(Finish(Application.SwitchToScene(ExcursionScenes.SphereBase)), "The base did not load.");
        }
        catch
        {
            // A constructor that throws gives the runner no instance to dispose, so the game is
            // closed here.
            Dispose();
            throw;
        }
    }

    public static Character Robot => LevelManager.Player!;
    public static SphereBase Base => Objects.First<SphereBase>()!;
    public static SphereShield Shield => Base.Shield!;
    public static Health ShieldHealth => Shield.Health!;
    public static IEnumerable<Game.Building> Buildings => [Base, .. Base.Buildings];
}
