namespace Content;

/// <summary>The movements that robots have in common.</summary>
static class RobotMoves
{
    /// <summary>Into a pose with a run-up, held, and home again.</summary>
    public static readonly Beat Raised =
        Beat.Keys((0, 0), (0.14f, -0.12f), (0.32f, 1.08f), (0.42f, 1), (0.76f, 1), (0.92f, -0.05f), (1, 0));

    /// <summary>A look to one side, then to the other.</summary>
    public static readonly Beat Glance =
        Beat.Keys((0, 0), (0.25f, 0), (0.32f, 1), (0.5f, 1), (0.58f, -0.6f), (0.78f, -0.6f), (0.86f, 0), (1, 0));

    /// <summary>Softly from nothing to all: for whole turns, which end where they began.</summary>
    public static readonly Beat Whirl = new(t => t * t * (3 - 2 * t));

    /// <param name="recoil">Given the side, "L" or "R", and its sign.</param>
    public static AnimationGraph GraphOf(
        AnimationClip idle, AnimationClip walk, AnimationClip salute, Func<AnimationClip, string, float, AnimationClip> recoil,
        float recoilSeconds = 0.26f) => new AnimationGraph(idle)
        .While("Walking", walk).On("Salute", salute)
        .Layer().On("ShootL", recoil(AnimationClip.Once("ShootL", recoilSeconds), "L", -1))
        .Layer().On("ShootR", recoil(AnimationClip.Once("ShootR", recoilSeconds), "R", 1));

    public static AnimationClip Blinking(this AnimationClip clip) => clip
        .Grow("Eyes", Beat.Swell.During(0.2f, 0.24f), y: -0.9f)
        .Grow("Eyes", Beat.Swell.During(0.8f, 0.84f), y: -0.9f);

    /// <summary>Two steps on two legs.</summary>
    /// <param name="swing">Degrees of each leg.</param>
    /// <param name="lift">Units that each foot rises.</param>
    /// <param name="bounce">Units that the hips rise.</param>
    public static AnimationClip Striding(this AnimationClip clip, float swing, float lift, float bounce) => clip
        .Turn("LegL", Beat.Sway, x: swing).Turn("LegR", Beat.Sway, x: -swing)
        .Move("LegL", Beat.Hop.During(0, 0.5f).Late(0.25f), y: lift)
        .Move("LegR", Beat.Hop.During(0, 0.5f).Late(0.75f), y: lift)
        .Move("Hips", Beat.Hop.Times(2).Late(0.25f), y: bounce)
        .Stepping();

    public static AnimationClip Stepping(this AnimationClip clip) => clip.Event(0.25f, "Step", 1).Event(0.75f, "Step", 0);

    /// <summary>It crouches, jumps, and raises "Land" a little after halfway.</summary>
    public static AnimationClip Jumping(this AnimationClip clip, float height) => clip
        .Squash("Hips", Beat.Swell.During(0, 0.26f), 0.12f)
        .Move("Body", Beat.Hop.During(0.2f, 0.52f), y: height)
        .Squash("Hips", Beat.Kick.During(0.52f, 0.8f), 0.14f)
        .Event(0.52f, "Land");
}
