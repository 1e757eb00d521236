/*
 * Animates Jackie's body, rifle and scarf, and passes the clips to GraphOf. Fluttering is shared
 * by all three clips, which differ in how often and how far the scarf swings.
 */
using static Content.RobotMoves;

namespace Content;

/// <summary>Never quite still; she leans into her run, and the scarf follows late.</summary>
static class JackieMoves
{
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 4.4f).Blinking().Fluttering(times: 3, degrees: 9)
        .Move("Hips", Beat.Swell.Times(4), y: -0.04f)
        .Turn("Chest", Beat.Sway, z: 3)
        .Turn("Rifle", Beat.Swell.Times(2).Late(0.1f), x: 3)
        .Turn("Head", Glance, y: -24, z: -6);

    /// <summary>
    /// Sideways Hold turns bring the two cables round from the yaws given in the model, and
    /// Fluttering swings them about that pose.
    /// </summary>
    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.46f).PacedBy("Speed", usual: 5.8f)
        .Striding(swing: 46, lift: 0.22f, bounce: 0.12f).Fluttering(times: 1, degrees: 16)
        .Turn("Body", Beat.Hold, x: 11).Turn("Rifle", Beat.Hold, x: -9).Turn("Chest", Beat.Sway, z: 3)
        .Turn("CableL", Beat.Hold, y: -32).Turn("CableR", Beat.Hold, y: -24)
        .Turn("PlugL", Beat.Hold, x: 20).Turn("PlugR", Beat.Hold, x: 20);

    /// <summary>
    /// The spin lasts from 0.18 to 0.54 and so spans the jump, which runs from 0.2 to 0.52. A whole
    /// turn leaves her facing as before.
    /// </summary>
    static readonly AnimationClip Salute = AnimationClip.Once("Salute", 1.4f).Jumping(0.7f).Fluttering(times: 3, degrees: 20)
        .Turn("Body", Whirl.During(0.18f, 0.54f), y: 360)
        .Turn("Rifle", Raised, x: -68, z: -12).Move("Rifle", Raised, x: 0.26f)
        .Turn("Head", Raised, z: 12).Grow("Eyes", Raised, x: -0.5f);

    /// <summary>
    /// Side and sign are ignored, so either shot kicks the one rifle, for GraphOf's usual 0.26
    /// seconds.
    /// </summary>
    public static readonly AnimationGraph Graph = GraphOf(Idle, Walk, Salute, (clip, _, _) => clip
        .Move("Rifle", Beat.Kick, z: -0.3f).Turn("Rifle", Beat.Kick, x: -9)
        .Turn("Chest", Beat.Kick, x: -4, y: 7));

    /// <summary>
    /// Left and right get opposite signs in x, so the ends part and cross. The plugs swing half as
    /// far again and later: 16 degrees for a cable makes 24 for its plug.
    /// </summary>
    static AnimationClip Fluttering(this AnimationClip clip, int times, float degrees) => clip
        .Turn("CableL", Beat.Sway.Times(times), x: degrees, y: degrees / 2)
        .Turn("CableR", Beat.Sway.Times(times), x: -degrees, y: degrees / 2)
        .Turn("PlugL", Beat.Sway.Late(0.2f).Times(times), x: 1.5f * degrees)
        .Turn("PlugR", Beat.Sway.Late(0.2f).Times(times), x: -1.5f * degrees);
}
