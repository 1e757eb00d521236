/*
 * Animates the Miner's tracks, drill and arms, and joins the clips through GraphOf. With wheels
 * for legs, it takes the "Step" events from Stepping and leaves Striding out.
 */
using static Content.RobotMoves;

namespace Content;

/// <summary>It rattles along, and digs in when it stops.</summary>
static class MinerMoves
{
    /// <summary>
    /// 24 sways in 4.8 seconds make a tremble of five a second. The drill makes two whole turns, so
    /// the loop closes without a jump.
    /// </summary>
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 4.8f).Blinking()
        .Move("Hips", Beat.Hold, y: -0.06f).Move("Chest", Beat.Sway.Times(24), y: 0.008f)
        .Turn("Drill", Beat.Roll, z: 720)
        .Turn("ArmR", Beat.Swell, x: 5).Turn("ArmL", Beat.Swell.Times(2), x: -8)
        .Turn("Head", Glance, x: 4, y: 26);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.4f).PacedBy("Speed", usual: 4.4f).Stepping()
        .Turn("Axle0", Beat.Roll, x: 360).Turn("Axle1", Beat.Roll, x: 360).Turn("Axle2", Beat.Roll, x: 360)
        .Turn("Drill", Beat.Roll, z: 360)
        .Turn("Body", Beat.Hold, x: -4).Move("Body", Beat.Hold, y: 0.04f).Turn("Tracks", Beat.Sway.Times(2), z: 1.2f)
        .Move("Hips", Beat.Hop.Times(3), y: 0.05f).Turn("Head", Beat.Sway.Times(2).Late(0.1f), z: 3);

    /// <summary>
    /// The drill makes five whole turns, and the head hops as "Land" is raised at 0.52.
    /// </summary>
    static readonly AnimationClip Salute = AnimationClip.Once("Salute", 1.5f).Jumping(0.3f)
        .Turn("ArmR", Raised, x: -80, y: 14).Turn("ArmL", Raised, x: -50)
        .Turn("Drill", Whirl, z: 1800)
        .Move("Head", Beat.Hop.During(0.52f, 0.74f), y: 0.22f)
        .Turn("Chest", Beat.Sway.Times(8).During(0.52f, 1), z: 2.5f);

    /// <summary>
    /// One drill serves both shots, so side and sign go unused.
    /// </summary>
    public static readonly AnimationGraph Graph = GraphOf(Idle, Walk, Salute, recoilSeconds: 0.12f, recoil: (clip, _, _) => clip
        .Move("ArmR", Beat.Kick, z: -0.14f).Turn("Drill", Beat.Roll, z: 360).Turn("Chest", Beat.Kick, y: 3, z: 1.5f));
}
