namespace Screens;

/// <summary>Marks the land to fight for next. It lies in the map above all lands, and faces the middle.</summary>
public sealed class MapHelicopter : Script
{
    /// <summary>Seconds in which the map arrives.</summary>
    const float TakeOffDelay = 0.35f;

    /// <summary>At the end of a flight.</summary>
    const float TurnSeconds = 0.3f;

    /// <summary>In canvas units.</summary>
    const float HoverDistance = 26;

    /// <summary>Canvas units a second.</summary>
    const float Speed = 620, HoverSpeed = 24;

    /// <summary>On a map that runs sideways it faces the way it goes.</summary>
    internal bool FacesRight;

    /// <summary>Drawn facing right; it is mirrored and sways.</summary>
    Transform body = null!;

    Tween? flight;

    /// <summary>Where it hovers, or will after its flight.</summary>
    UiRect? pad;

    internal static SceneObject Build()
    {
        var helicopter = new MapHelicopter();
        var blade = Ui.Image(Plates.Face(Theme.Paper, 10, glossy: false)).Sized(220, 22).With(new RotateObj { RotationSpeed = 1100 });
        var rotor = Ui.Image(Plates.Rounded(10)).Tinted(Colour.White.WithAlpha(0.6f)).Sized(230, 16).Pinned(Alignment.Centre, 19, 52)
            .Holding(blade);
        return Ui.Box("Helicopter").Pinned(Alignment.Top)
            .Holding(Ui.Image(MapArt.Helicopter).Sized(200).Holding(rotor).As(out helicopter.body))
            .With(helicopter);
    }

    public void Hover(UiRect pivot)
    {
        flight?.Kill();
        pad = pivot;
        Transform.LocalPosition = PlaceOf(pivot);
        body.LocalScale = new(FacingAt(Transform.LocalPosition), 1, 1);
    }

    public void Fly(UiRect from, UiRect to)
    {
        Hover(from);
        pad = to;
        var goal = PlaceOf(to);
        flight = Tweens.Sequence().BindTo(this).Wait(TakeOffDelay).Call(() => Audio.Play("sounds/whoosh"))
            .Append(Transform.TweenLocalPosition(goal, Vector3.Distance(Transform.LocalPosition, goal) / Speed).Eased(Ease.OutSine))
            .Append(body.TweenScaleX(FacingAt(goal), TurnSeconds).Eased(Ease.InOutSine));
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
        body.TweenLocalPosition(point, Vector3.Distance(body.LocalPosition, point) / HoverSpeed).Eased(Ease.InOutSine).OnComplete(Sway);
    }
}
