using ActionKit;

namespace Content;

/// <summary>Burns for as long as a fire fiend swells. Only a few burn at once, so that a horde leaves ground unmarked.</summary>
sealed class Fuse : CharacterAction
{
    public const int MostAtOnce = 5;

    /// <summary>Seconds between decisions while it burns: the burst must come when its mark is full.</summary>
    const float Alertness = 0.03f;

    static readonly int LitFlag = StableHash.Of("Lit");
    static int burning;

    public static bool IsOneFree => burning < MostAtOnce;

    public override void OnEnterState()
    {
        burning++;
        Brain.UpdateInterval = Alertness;
        Character.SetAnimatorFlag(LitFlag, true);
    }

    public override void OnExitState()
    {
        burning--;
        Brain.UpdateInterval = null;
        Character.SetAnimatorFlag(LitFlag, false);
    }
}

/// <summary>Is the robot near, and may one more <see cref="Fuse"/> be lit?</summary>
sealed class LightFuseDecision : BrainDecision
{
    public float Distance;

    public override bool Decide() => Fuse.IsOneFree && Brain.Character!.CanAct && Brain.ToTarget.Length() <= Distance;
}
