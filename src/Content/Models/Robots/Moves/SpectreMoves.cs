/*
 * Animates Spectre's hover, flame and hands, and joins the clips through GraphOf. It has no use
 * for Striding or Stepping, so its walk raises no "Step" events.
 */
using static Content.RobotMoves;

namespace Content;

/// <summary>It glides, and throws its shots off the blades.</summary>
static class SpectreMoves
{
    /// <summary>
    /// The flame flickers 15 times in 5 seconds, three a second, and makes two whole turns so that
    /// the loop closes.
    /// </summary>
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 5).Blinking()
        .Move("Body", Beat.Sway.Times(2), y: 0.09f).Grow("Flame", Beat.Sway.Times(15), y: 0.12f).Turn("Flame", Beat.Roll, y: 720)
        .Move("HandL", Beat.Sway.Times(2).Late(0.08f), y: 0.07f).Move("HandR", Beat.Sway.Times(2).Late(0.13f), y: 0.07f)
        .Turn("Head", Glance, y: 14, z: -10);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.9f).BlendedIn(0.2f).PacedBy("Speed", usual: 6.2f)
        .Turn("Hips", Beat.Hold, x: 18).Turn("Hips", Beat.Sway, z: 4).Move("Body", Beat.Sway, y: 0.06f)
        .Turn("Flame", Beat.Hold, x: 26).Grow("Flame", Beat.Hold, y: 0.35f).Grow("Flame", Beat.Sway.Times(5), y: 0.15f)
        .Turn("HandL", Beat.Hold, x: -30, y: -22).Turn("HandR", Beat.Hold, x: -30, y: 22).Turn("Head", Beat.Hold, x: -12);

    /// <summary>
    /// Two whole turns about the jump, from 0.14 to 0.56, bring the body back to where it faced.
    /// </summary>
    static readonly AnimationClip Salute = AnimationClip.Once("Salute", 1.5f).Jumping(0.5f)
        .Turn("Body", Whirl.During(0.14f, 0.56f), y: -720)
        .Turn("HandL", Raised, x: -85, y: -60).Turn("HandR", Raised, x: -85, y: 60)
        .Move("HandL", Raised, x: -0.15f, y: 0.2f).Move("HandR", Raised, x: 0.15f, y: 0.2f)
        .Grow("Flame", Raised, x: 0.4f, y: 0.3f, z: 0.4f).Grow("Eyes", Raised, y: 0.8f);

    /// <summary>
    /// The hand goes forwards here, with a positive z, as in a throw. The sign mirrors the swing:
    /// 55 degrees for "L", -55 for "R".
    /// </summary>
    public static readonly AnimationGraph Graph = GraphOf(Idle, Walk, Salute, recoilSeconds: 0.22f, recoil: (clip, side, sign) => clip
        .Turn($"Hand{side}", Beat.Kick, x: -30, y: -55 * sign).Move($"Hand{side}", Beat.Kick, z: 0.35f)
        .Turn("Chest", Beat.Kick, y: -10 * sign));
}
