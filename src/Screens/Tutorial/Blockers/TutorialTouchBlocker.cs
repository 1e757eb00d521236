namespace Screens;

/// <summary>Lets its image swallow every touch but those near a few points.</summary>
public sealed class TutorialTouchBlocker : Component, ITouchFilter
{
    /// <summary>In the image's own space.</summary>
    public Vector2[] AllowedClickAreas = [];

    /// <summary>How near is near, in the same units.</summary>
    public float Radius = 50;

    public bool Takes(Vector2 screenPoint, Camera? camera)
    {
        var touch = UiRect.FromScreen(screenPoint);
        return !Array.Exists(AllowedClickAreas, point => Vector2.Distance(point, touch) <= Radius);
    }

    protected override void OnCreated() => Require<Image>().TakesTouches = true;
}
