namespace Screens;

/// <summary>Marks the land to fight for next. It lies in the map above all lands, and faces the middle.</summary>
public sealed class MapHelicopter : Script
{
    /// <summary>Seconds in which the map arrives, and of the turn at the end of a flight.</summary>
    const float TakeOffDelay = 0.35f, TurnSeconds = 0.3f;

    /// <summary>Drawn facing right; it is mirrored and sways.</summary>
    public Transform Body = null!;

    /// <summary>Canvas units, and units a second.</summary>
    public float HoverDistance = 26, Speed = 620, HoverSpeed = 24;

    public AssetRef<AudioClip> FlightSound;

    /// <summary>On a map that runs sideways it faces the way it goes.</summary>
    public bool FacesRight;

    Tween? flight;

    /// <summary>Where it hovers, or will after its flight.</summary>
    UiRect? pad;

    public void Hover(UiRect pivot)
    {
        flight?.Kill();
        pad = pivot;
        Transform.LocalPosition = PlaceOf(pivot);
        Body.LocalScale = new(FacingAt(Transform.LocalPosition), 1, 1);
    }

    public void Fly(UiRect from, UiRect to)
    {
        Hover(from);
        pad = to;
        var goal = PlaceOf(to);
        flight = Tweens.Sequence().BindTo(this).Wait(TakeOffDelay).Call(() => Audio.Play(FlightSound))
            .Append(Transform.TweenLocalPosition(goal, Vector3.Distance(Transform.LocalPosition, goal) / Speed).Eased(Ease.OutSine))
            .Append(Body.TweenScaleX(FacingAt(goal), TurnSeconds).Eased(Ease.InOutSine));
    }

    protected override void OnStarted() => Sway();

    // The lands move when the window changes its shape.
    protected override void OnLateFrame(float dt)
    {
        if (pad is not null && flight is not { IsActive: true }) Hover(pad);
    }

    float FacingAt(Vector3 place) => place.X > 0 && !FacesRight ? -1 : 1;

    Vector3 PlaceOf(UiRect pivot) => new(UiRect.ParentRect!.ToLocal(pivot.WorldArea.Centre), 0);

    void Sway()
    {
        var point = new Vector3(Rand.InCircle * HoverDistance, 0);
        Body.TweenLocalPosition(point, Vector3.Distance(Body.LocalPosition, point) / HoverSpeed).Eased(Ease.InOutSine).OnComplete(Sway);
    }
}
