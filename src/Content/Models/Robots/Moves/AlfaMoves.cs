/*
 * Gives Alfa its idle, walk, salute and recoil, and joins them through GraphOf. Cape spreads one
 * beat over the plates that AlfaModel counts, so a cape of another length needs no change here.
 * The clips stand above Graph because static fields are set from top to bottom, and Graph reads
 * them.
 */
using static Content.RobotMoves;

namespace Content;

/// <summary>Every move a little late, and sure.</summary>
static class AlfaMoves
{
    static readonly AnimationClip Idle = AnimationClip.Loop("Idle", 7).Blinking().Cape(Beat.Swell.Times(2), 5, ripple: 0.03f)
        .Turn("Halo", Beat.Roll, y: 360).Move("Crown", Beat.Sway.Times(2), y: 0.04f)
        .Move("Hips", Beat.Swell.Times(2), y: -0.025f).Turn("Head", Glance, x: -5, y: 14)
        .Turn("ArmL", Beat.Swell.Times(2).Late(0.1f), x: 5).Turn("ArmR", Beat.Swell.Times(2).Late(0.14f), x: 5);

    static readonly AnimationClip Walk = AnimationClip.Loop("Walk", 0.66f).BlendedIn(0.22f).PacedBy("Speed", usual: 5.2f)
        .Striding(swing: 34, lift: 0.14f, bounce: 0.06f).Cape(Beat.Hold, 16).Cape(Beat.Sway, 7, ripple: 0.12f)
        .Turn("Halo", Beat.Roll, y: 90).Turn("Chest", Beat.Sway.Late(0.1f), y: 5);

    static readonly AnimationClip Salute = AnimationClip.Once("Salute", 2).Jumping(0.4f).Cape(Raised, 52)
        .Turn("ArmL", Raised, x: -30, y: -55).Turn("ArmR", Raised, x: -95, y: 15).Turn("Head", Raised, x: -10)
        .Turn("Halo", Whirl, y: 720).Grow("Halo", Raised, 0.35f);

    /// <summary>
    /// GraphOf calls this once for "L" with sign -1 and once for "R" with 1, so the chest twists by
    /// -3 or 3 degrees.
    /// </summary>
    public static readonly AnimationGraph Graph = GraphOf(Idle, Walk, Salute, recoilSeconds: 0.32f, recoil: (clip, side, sign) => clip
        .Move($"Arm{side}", Beat.Kick, z: -0.16f).Turn($"Arm{side}", Beat.Kick, x: -10)
        .Turn("Chest", Beat.Kick, y: 3 * sign).Grow("Halo", Beat.Kick, 0.1f));

    /// <summary>Lifts the plates, each a share of the clip after its neighbour.</summary>
    static AnimationClip Cape(this AnimationClip clip, Beat beat, float degrees, float ripple = 0)
    {
        // With a ripple of 0.03, plate 3 runs 0.09 of the clip behind plate 0, about 0.63 seconds
        // in the idle; with 0 they lift as one.
        for (int plate = 0; plate < AlfaModel.Plates; plate++) clip.Turn($"Plate{plate}", beat.Late(ripple * plate), x: degrees);
        return clip;
    }
}
