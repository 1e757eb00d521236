/*
 * Holds the clips of one robot and joins them in Graph, the only member that other classes can
 * reach. The base layer idles, walks while "Walking" holds and salutes on its trigger, while the
 * recoils of the two cannons run on layers of their own. Static fields are set in the order of the
 * text, so the clips and the Raised beat must stay above what uses them.
 */
namespace Content;

/// <summary>Heavy steps, steady recoil.</summary>
static class RockyMoves
{
    /// <summary>Units a second at which the feet keep up with the ground.</summary>
    const float UsualSpeed = 5;

    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 5.2f)
        .Move("Hips", Beat.Swell.Times(2), y: -0.045f)
        .Turn("Chest", Beat.Swell.Times(2).Late(0.04f), x: 2.5f)
        .Turn("ArmL", Beat.Swell.Times(2).Late(0.08f), x: 5, z: -3)
        .Turn("ArmR", Beat.Swell.Times(2).Late(0.1f), x: 5, z: 3)
        .Turn("Head", Beat.Keys((0, 0), (0.25f, 0), (0.32f, 1), (0.5f, 1), (0.58f, -0.6f), (0.78f, -0.6f), (0.86f, 0), (1, 0)), y: 16, z: 3)
        .Grow("Eyes", Beat.Swell.During(0.2f, 0.24f), y: -0.9f)
        .Grow("Eyes", Beat.Swell.During(0.8f, 0.84f), y: -0.9f);

    /// <summary>
    /// Times within a clip are fractions of its length. The left foot is up from 0.25 to 0.75 and
    /// the right one for the other half, so the right lands at 0.25 and the left at 0.75, where the
    /// "Step" events fire with 1 and 0. At UsualSpeed a loop covers 5 * 0.52 = 2.6 units.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.52f).PacedBy("Speed", UsualSpeed)
        .Turn("LegL", Beat.Sway, x: 38).Turn("LegR", Beat.Sway, x: -38)
        .Move("LegL", Beat.Hop.During(0, 0.5f).Late(0.25f), y: 0.18f)
        .Move("LegR", Beat.Hop.During(0, 0.5f).Late(0.75f), y: 0.18f)
        .Move("Hips", Beat.Hop.Times(2).Late(0.25f), y: 0.1f)
        .Turn("Chest", Beat.Hold, x: 6).Turn("Chest", Beat.Sway, y: 5, z: 3)
        .Turn("ArmL", Beat.Sway.Late(0.08f), x: -7).Turn("ArmR", Beat.Sway.Late(0.08f), x: 7)
        .Event(0.25f, "Step", 1).Event(0.75f, "Step", 0);

    /// <summary>
    /// Dips below zero first, overshoots, holds from 0.42 to 0.76 and settles: an arm turned by -70
    /// goes to 8.4, then -75.6, then rests at -70.
    /// </summary>
    static readonly Beat Raised = Beat.Keys((0, 0), (0.14f, -0.12f), (0.32f, 1.08f), (0.42f, 1), (0.76f, 1), (0.92f, -0.05f), (1, 0));

    /// <summary>
    /// The hop ends at 0.52, and there the landing squash and "Land" begin; move the three
    /// together.
    /// </summary>
    static readonly AnimationClip Salute = AnimationClip.Once("Salute", 1.3f)
        .Squash("Hips", Beat.Swell.During(0, 0.26f), 0.12f)
        .Move("Body", Beat.Hop.During(0.2f, 0.52f), y: 0.55f)
        .Squash("Hips", Beat.Kick.During(0.52f, 0.8f), 0.14f)
        .Turn("ArmL", Raised, x: -70, y: -24).Turn("ArmR", Raised, x: -70, y: 24)
        .Turn("Head", Raised, x: -12)
        .Grow("Eyes", Raised, x: 0.3f, y: -0.45f)
        .Event(0.52f, "Land");

    public static readonly AnimationGraph Graph = new AnimationGraph(Idle)
        .While("Walking", Walk).On("Salute", Salute)
        .Layer().On("ShootL", Recoil("L", -1))
        .Layer().On("ShootR", Recoil("R", 1));

    static AnimationClip Recoil(string side, float sign) => AnimationClip.Once($"Shoot{side}", 0.26f)
        .Move($"Cannon{side}", Beat.Kick, z: -0.26f)
        .Grow($"Cannon{side}", Beat.Kick, x: 0.16f, y: 0.16f, z: -0.1f)
        .Turn($"Arm{side}", Beat.Kick, x: -6)
        .Turn("Chest", Beat.Kick, y: 4 * sign);
}
