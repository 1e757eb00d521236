using ActionKit;

namespace Content;

/// <summary>
/// Is it this one's turn? Those of a crowd that drew the same turn strike together, and the others after them; whoever finds no
/// <see cref="AttackPlaces"/> waits for the next.
/// </summary>
sealed class TurnDecision(int turns, float seconds) : BrainDecision
{
    int own;

    public override void Initialise() => own = Rand.Range(0, turns);
    public override bool Decide() => (int)(Clock.Now / seconds) % turns == own && AttackPlaces.TryTake(seconds);
}

/// <summary>So few of a crowd announce an attack at once that the player can read them all, and none while a champion does.</summary>
sealed class AttackPlaces : Component
{
    const int Count = 4;

    /// <summary>Seconds from one attack to the next in the same place.</summary>
    const float Pause = 0.2f;

    /// <summary>When each place is free again.</summary>
    readonly float[] taken = new float[Count];

    static AttackPlaces? OfBattle =>
        Terrain.Instance?.Object is { } ground ? ground.Get<AttackPlaces>() ?? ground.Add(new AttackPlaces()) : null;

    public static bool TryTake(float seconds)
    {
        if (OfBattle is not { taken: var taken }) return true;
        int next = Array.IndexOf(taken, taken.Min());
        if (taken[next] > Clock.Now) return false;
        taken[next] = Clock.Now + seconds + Pause;
        return true;
    }

    public static void TakeAll(float seconds)
    {
        if (OfBattle is { taken: var taken }) Array.Fill(taken, Clock.Now + seconds);
    }
}
