using ActionKit;

namespace Screens;

/// <summary>Makes its object faint while something worth fetching lies under it. Crystals are everywhere and don't count.</summary>
sealed class GivesWay : Script
{
    const float Faint = 0.3f, FadeSeconds = 0.2f, SecondsBetweenLooks = 0.25f;

    /// <summary>The half of a pickup's picture, in units of the canvas.</summary>
    const float Reach = 45;

    UiGroup group = null!;
    float nextLook;
    bool isInTheWay;

    protected override void OnCreated() => group = GetOrAdd<UiGroup>();

    protected override void OnLateFrame(float dt)
    {
        if (Clock.RealNow >= nextLook)
        {
            nextLook = Clock.RealNow + SecondsBetweenLooks;
            isInTheWay = CoversLoot();
        }
        group.Alpha = Maths.MoveTowards(group.Alpha, isInTheWay ? Faint : 1, Clock.RealDelta / FadeSeconds);
    }

    bool CoversLoot()
    {
        foreach (var item in PickableItem.Lying)
            if (item is not ExperiencePickable && Covers(item.Transform.Position)) return true;
        return false;
    }

    bool Covers(Vector3 point)
    {
        if (Camera.Main is not { } camera || UiRect.Canvas is not { } canvas) return false;
        var (place, area) = (camera.WorldToCanvas(point, canvas), UiRect.WorldArea);
        return Vector2.Distance(place, Vector2.Clamp(place, area.Min, area.Max)) < Reach;
    }
}
