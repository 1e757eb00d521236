using System.Runtime.InteropServices;

namespace ActionKit;

/// <summary>
/// Keeps AI characters out of each other, the players and the walls. They are no rigid bodies: each has made its step, and is now
/// pushed out of what it overlaps. Players are never pushed. The first motor of a scene makes it.
/// </summary>
sealed class Crowd : KitSingleton<Crowd>
{
    const int Passes = 4;

    /// <summary>Room for more pairs than the tightest pack has, so that no list grows in mid-battle.</summary>
    const int PairsPerMember = 6;

    readonly List<CrowdMember> members = [];
    readonly List<(int, int)> neighbours = [];
    readonly List<int> atWalls = [];

    /// <summary>The layers on which its members stand.</summary>
    public LayerSet Layers { get; private set; }

    protected override int Order => FrameOrder.Crowd;

    public static void Join(CharacterMotor motor)
    {
        var crowd = motor.Crowd = Instance ?? Objects.New(nameof(Crowd)).Add<Crowd>();
        crowd.members.Add(new CrowdMember(motor));
        crowd.neighbours.EnsureCapacity(PairsPerMember * crowd.members.Count);
        crowd.atWalls.EnsureCapacity(crowd.members.Count);
    }

    protected override void OnFrame(float dt)
    {
        if (dt <= 0) return;

        DropStopped();
        var all = CollectionsMarshal.AsSpan(members);
        Layers = LayerSet.None;
        foreach (ref var member in all) Layers |= LayerSet.Of(member.Motor.Object.Layer);
        Measure(all);
        SortFromLeft(all);
        FindNeighbours(all);

        for (int pass = 0; pass < Passes; pass++)
        {
            foreach (var (a, b) in CollectionsMarshal.AsSpan(neighbours)) CrowdMember.KeepApart(ref all[a], ref all[b]);
            foreach (int member in atWalls) all[member].KeepOutOfWall();
        }

        foreach (ref var member in all) member.Settle(dt);
    }

    /// <summary>Also finds whom all press towards, and so who is behind whom.</summary>
    static void Measure(Span<CrowdMember> all)
    {
        Vector2? goal = null;
        foreach (ref var member in all)
        {
            member.Measure();
            if (member.IsPlayer) goal = member.Position;
        }
        if (goal is not { } front) return;
        foreach (ref var member in all) member.Rank = Vector2.DistanceSquared(member.Position, front);
    }

    // The order hardly changes from one step to the next, and an insertion sort passes over a sorted list at once.
    static void SortFromLeft(Span<CrowdMember> all)
    {
        for (int i = 1; i < all.Length; i++)
        {
            if (all[i - 1].Left <= all[i].Left) continue;
            var member = all[i];
            int place = i;
            for (; place > 0 && all[place - 1].Left > member.Left; place--) all[place] = all[place - 1];
            all[place] = member;
        }
    }

    void DropStopped() => members.RemoveAll(static member =>
    {
        if (!member.Motor.IsRunning) member.Motor.Crowd = null;
        return !member.Motor.IsRunning;
    });

    void FindNeighbours(Span<CrowdMember> all)
    {
        neighbours.Clear();
        atWalls.Clear();
        for (int i = 0; i < all.Length; i++)
        {
            ref var a = ref all[i];
            if (a.IsAtWall) atWalls.Add(i);
            if (!a.TakesRoom) continue;

            float reach = a.Radius + CrowdMember.Margin, right = a.Position.X + reach;
            for (int j = i + 1; j < all.Length && all[j].Left < right; j++)
            {
                ref var b = ref all[j];
                if (MathF.Abs(b.Position.Y - a.Position.Y) < reach + b.Radius && b.TakesRoom) neighbours.Add((i, j));
            }
        }
    }
}
