/*
 * Animates the spider's legs, turret and gatling, and joins the clips through GraphOf. Skittering
 * builds the gait from SpiderBotModel.LegYaws, so the index of a yaw there must agree with the
 * number in "Leg0", "Leg1" and so on.
 */
using static Content.RobotMoves;

namespace Content;

/// <summary>It skitters on two tripods, while the turret minds its own business.</summary>
static class SpiderBotMoves
{
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 4.6f).Blinking()
        .Move("Hips", Beat.Swell.Times(3), y: -0.05f)
        .Turn("Turret", Glance, y: 34).Turn("Gatling", Whirl.During(0.05f, 0.25f), z: 360)
        .Turn("Leg0", Beat.Hop.Times(2).During(0.6f, 0.72f), x: -14).Turn("Leg5", Beat.Hop.During(0.1f, 0.17f), x: -14);

    /// <summary>
    /// Raises a single "Step" in each 0.3 second cycle, where Stepping would raise two.
    /// </summary>
    static readonly AnimationClip Walk = Skittering(AnimationClip.Loop("Walk", 0.3f).PacedBy("Speed", usual: 5.4f))
        .Move("Hips", Beat.Hop.Times(2), y: 0.04f).Turn("Hips", Beat.Sway, z: 2).Event(0.25f, "Step", 1);

    static readonly AnimationClip Salute = AnimationClip.Once("Salute", 1.5f).Jumping(0.6f)
        .Turn("Leg0", Raised, x: -62).Turn("Leg5", Raised, x: -62).Turn("Hips", Raised, x: -14)
        .Turn("Leg0", Beat.Sway.Times(3).During(0.5f, 0.85f), y: 14).Turn("Leg5", Beat.Sway.Times(3).During(0.5f, 0.85f), y: -14)
        .Turn("Turret", Whirl.During(0.15f, 0.7f), y: 720).Turn("Gatling", Whirl, z: 1440);

    public static readonly AnimationGraph Graph = GraphOf(Idle, Walk, Salute, recoilSeconds: 0.1f, recoil: (clip, _, _) => clip
        .Turn("Gatling", Beat.Roll, z: 120).Move("Turret", Beat.Kick, z: -0.08f));

    static AnimationClip Skittering(AnimationClip clip)
    {
        for (int leg = 0; leg < SpiderBotModel.LegYaws.Length; leg++)
        {
            // Odd legs run half a cycle behind even ones, which makes the two tripods. The swing
            // takes its direction from the yaw: a positive one gives -24 degrees, a negative one
            // 24, and zero would give none.
            float late = leg % 2 * 0.5f, forwards = -MathF.Sign(SpiderBotModel.LegYaws[leg]);
            // The swing moves the leg to and fro, and the hop lifts it for half the cycle, timed
            // 0.75 after the leg's own start.
            clip.Turn($"Leg{leg}", Beat.Sway.Late(late), y: 24 * forwards)
                .Turn($"Leg{leg}", Beat.Hop.During(0, 0.5f).Late(late + 0.75f), x: -20);
        }
        return clip;
    }
}
