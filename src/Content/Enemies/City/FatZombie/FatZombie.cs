/*
 * Builds the heavy zombie and its round of moves: approach, swing, throw, rest, stalk. The swing
 * follows the robot at first; an event in the animation then locks the lane, which leaves time to
 * step out of it. Model and brain share SwingSeconds, and the clip's event Aimed reaches the body
 * through LockTheLaneInMidSwing.
 */
using ActionKit;
using Game;
using static Content.Feedbacks;
using static Content.Theme;

namespace Content;

/// <summary>Swings a hook over its head, throws it down a lane and drags the robot into the ranks.</summary>
static class FatZombie
{
    public static readonly EnemyKind Kind =
        new(ConcreteEnemyType.FatZombie, "fat-zombie", "city", Build, Portrait) { Extras = Hooks.AddSounds };

    const float HookSize = 1.2f, Reach = 10, ThrowsFrom = 8;

    static readonly Template Arm = Hooks.Thrower(HookSize);

    public static SceneObject Build()
    {
        var zombie = EnemyBody.Build(FatZombieModel.Build().Scaled(1.12f), Colour.Hex(FatZombieModel.Oak), height: 2.5f, radius: 0.95f)
            .Biting().Armed(Arm).With(new RotateTowardPlayer());
        // One action serves swing and throw, so the lane stays marked until the shots are done.
        var marked = new ActivateAction { Target = zombie.AddHook("DockHook", HookSize, Reach, FatZombieModel.SwingSeconds) };
        var follow = new InvokeAction(brain => brain.Require<RotateTowardPlayer>().StartRotate(1));
        // A swing that was broken off never came to its event.
        var stop = new InvokeAction(brain => brain.Require<RotateTowardPlayer>().StopRotate());
        // It must be on the body before the wiring below, which requires it there.
        zombie.Find("Body")!.With(new AffectParentRotation());
        return zombie.Cycling(
                Moves.Approach(ThrowsFrom),
                Moves.For(FatZombieModel.SwingSeconds,
                    follow, marked, Moves.Pose("Charge"), zombie.Plays(Sound("hook-swing"))),
                new Move(new ShotsDoneDecision(), stop, new ShootAction { Aims = false }, marked),
                Moves.Rest(1.2f),
                Moves.Stalk(2.5f))
            .Wire(LockTheLaneInMidSwing)
            .WithDeathSound(Zombie.Groan, pitch: 0.6f)
            .AsEnemy(ConcreteEnemyType.FatZombie, Drops.Giant);
    }

    /// <summary>
    /// The event comes at 0.35 of a clip of 1.35 seconds, so about 0.47 seconds into a swing of
    /// 1.25; the remaining 0.78 belong to the robot. Inactive children are searched too, so the
    /// wiring does not depend on the model being switched on.
    /// </summary>
    static void LockTheLaneInMidSwing(SceneObject zombie) => zombie.InChildren<Animator>(inactiveToo: true)!
        .On("Aimed", zombie.Find("Body")!.Require<AffectParentRotation>().StopParentRotation);

    static IconArt Portrait(IconArt art) => art
        .Rod("M33 25l7-3", 4.5f, EnemyPalette.SwatchOf(ZombieHeads.Flushed)).Rod("M41 21V9q-1-5-5-4-3 1-2 5", 2.6f, Steel)
        .Part("M9 19h24q6 12 0 25H9q-6-13 0-25z", EnemyPalette.SwatchOf(FatZombieModel.Oak), 1.5f)
        .Line("M16 21q-2 11 0 22M26 21q2 11 0 22", 1, Ink.WithAlpha(0.4f))
        .Line("M8 26h26M8 38h26", 2.6f, Steel.Top)
        .ZombieHead(21, 14, 17, ZombieHeads.Flushed);
}
