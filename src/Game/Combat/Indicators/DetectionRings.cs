namespace Game;

/// <summary>Dresses the rings that show how far something sees.</summary>
static class DetectionRings
{
    /// <summary>Gives the rings directly under the indicator their size, and the colour that shows on this land's ground.</summary>
    public static void Show(this DetectionIndicatorVisualsConfig visuals, SceneObject indicator, float radius)
    {
        var land = ServiceLocator.GetManager<LandsManager>().GetLastLoadedLandData()?.LandVisual.LandType ?? default;
        foreach (var child in indicator.Children) child.Get<TargetIndicator>()?.MainColour = visuals.GetTypedOrDefaultData(land).Color;
        indicator.SizeRings(radius * visuals.IndicatorMultiplier);
    }

    public static void SizeRings(this SceneObject indicator, float radius)
    {
        foreach (var child in indicator.Children)
        {
            if (child.Get<TargetIndicator>() is not { } ring) continue;
            ring.RadialSize = 2 * radius;
            ring.Refresh();
        }
    }
}
