/*
 * Builds the scene for one page: surroundings, camera, display and finally the object that runs
 * the play. The display comes before that object because its bars, labels and joysticks are handed
 * to the components there. Arena finds its InputManager and LevelManager among those components,
 * so they belong together.
 */
namespace Sandbox;

/// <summary>The forest clearing with all that every page needs.</summary>
static class ArenaScene
{
    /// <summary>
    /// Names keys that Arena.OnFrame reads, so change both together.
    /// </summary>
    const string Help = "WASD: walk   mouse: aim   K: die   Tab: next page   Backspace: again";

    public static void Build(Page page)
    {
        // Scenery and walls take their size from Arena.Half, which also limits where Arena.Around
        // places things.
        Scenery.Build(ForestPlace.Noon with { Half = Game.Cell.At(Arena.Half.OnGround), Plan = new() })
            .Holding(Field.Walled(Arena.Half));
        BattleCamera.Main();

        Ui.Canvas("Hud", navigable: false).Holding(
            Ui.Box("Bars").Stretched().As(out var bars),
            BattleGauges.DamageNumbers(),
            Ui.Bar(Theme.Cyan, value: 0).Wide(900).Anchored(Alignment.Top, y: -44).As(out Slider experience),
            Ui.Label().Anchored(Alignment.Top, y: -108).As(out Label status),
            Ui.Bar(Theme.Yellow, height: 32).Wide(280).Anchored(Alignment.Bottom, x: 30, y: 110).As(out Slider magazine),
            Ui.Label(Help, size: 26).Anchored(Alignment.Bottom, y: 16),
            Ui.Joystick().Anchored(Alignment.BottomLeft, x: 70, y: 100).As(out TouchJoystick walk),
            Ui.Joystick(size: 220).Anchored(Alignment.BottomRight, x: -70, y: 130).As(out TouchJoystick aim));
        (walk.Keys, aim.Keys) = (new SteeringKeys(), new AimKeys());

        // The body runs when the template builds a robot, not here, so the page's outfit is
        // applied to what is built; without an outfit it stays plain.
        var robot = new Template(() =>
        {
            var rocky = RobotBody.Rocky();
            page.Outfit?.Invoke(rocky);
            return rocky;
        });
        Objects.New("Arena")
            .With(new Game.UpdateService())
            .With(new InputManager { MovementStick = walk, AimStick = aim })
            .With(new LevelManager { PlayerTemplates = [robot], PlayerCamera = BattleCamera.Following().Require<VirtualCamera>() })
            .With(new Arena { Page = page, Bars = bars, Status = status, Magazine = magazine })
            .With(new GemHarvest { Experience = experience });
        Audio.Play("music/forest", new VoiceOptions { Loop = true });
    }
}
