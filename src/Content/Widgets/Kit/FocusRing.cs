using Game;

namespace Content;

/// <summary>
/// Lays a broad ring, which breathes, around the thin one of the control that the keys are on. The pointer, which shows by itself where
/// it is, has the thin one alone.
/// </summary>
public sealed class FocusRing : Script
{
    /// <summary>Less than the usual gap to a neighbour.</summary>
    const float Breadth = 14;

    const float BreathSeconds = 0.5f;

    UiGroup? ringed;
    SceneObject? ring;

    protected override void OnLateFrame(float dt)
    {
        var lit = Focus.Current is { } control ? LightOf(control) : null;
        if (lit == ringed) return;
        if (ring is { IsDestroyed: false }) Objects.Destroy(ring);
        (ringed, ring) = (lit, null);
        if (lit is null) return;

        // What lights up in another shape, as an island does, has no thin one.
        if (lit.Get<Image>()?.Sprite?.Ends is { } radius) lit.Object.Holding(ring = Build(radius, Breadth));
        else Focus.Current!.Object.Holding(ring = Build(Theme.Radius, Breadth + Theme.Border));
    }

    /// <summary>A tab has one for each of its looks.</summary>
    static UiGroup? LightOf(Control control) => control.Highlight
        ?? control.Object.Components.OfType<ButtonLook>().Select(look => look.Highlight)
            .LastOrDefault(light => light is { IsRunning: true });

    static SceneObject Build(float radius, float breadth)
    {
        var ring = Ui.Image(Plates.Beacon(radius + breadth, breadth)).Named("FocusRing").Stretched(-breadth).As(out Image band);
        Tweens.Sequence().Unscaled().BindTo(band)
            .Append(band.TweenColour(Theme.Cyan.Bottom, BreathSeconds).Eased(Ease.InOutSine))
            .Append(band.TweenColour(Colour.White, BreathSeconds).Eased(Ease.InOutSine)).Looped();
        return ring;
    }
}
