using ActionKit;

namespace Content;

/// <summary>Shows the chain from a thrower's hand to its flying hook, and reels it in afterwards.</summary>
sealed class HookChain : Script
{
    /// <summary>How sharply it is reeled in: as a blow fades, so that a caught robot seems to hang on it.</summary>
    const float Reeling = 8;

    /// <summary>This near to the hand, the hook is back in it.</summary>
    const float Home = 0.5f;

    /// <summary>How far from the thrower's middle the hook flies.</summary>
    public float Reach;

    /// <summary>The hook in the hand, hidden while the chain is out.</summary>
    public MeshView Held = null!;

    /// <summary>The links from the hand outwards, and last the hook.</summary>
    public MeshView[] Pieces = [];

    Vector3? tip;
    int paidOutInFrame;

    /// <summary>Lets the chain run to that point; false when it is at its end or nobody holds it any more.</summary>
    public bool PayOut(Vector3 point)
    {
        if (!IsRunning || Require<Character>().IsDead || (point - Transform.Position).Flat.Length() > Reach) return false;
        (tip, paidOutInFrame) = (point, Clock.Frame);
        return true;
    }

    protected override void OnActivated() => Show(null);

    protected override void OnFrame(float dt)
    {
        if (tip is not { } end) return;
        if (Clock.Frame > paidOutInFrame + 1)
        {
            var hand = Held.Transform.Position;
            end = Vector3.Lerp(end, hand, Maths.Damp(Reeling, dt));
            Show(Vector3.Distance(end, hand) < Home ? null : end);
        }
        else Show(end);
    }

    void Show(Vector3? end)
    {
        tip = end;
        Held.Visible = end is null;
        foreach (var piece in Pieces) piece.Visible = end is not null;
        if (end is not { } hook) return;

        var hand = Held.Transform.Position;
        float yaw = (hook - hand).Yaw;
        for (int i = 0; i < Pieces.Length; i++)
        {
            Pieces[i].Transform.Position = Vector3.Lerp(hand, hook, (i + 1f) / Pieces.Length);
            Pieces[i].Transform.Rotation = Quaternion.FromEuler(0, yaw, i % 2 * 70);
        }
    }
}
