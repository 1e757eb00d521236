/*
 * On each activation, copies the radius of the brain's decision to the ring, one frame late.
 */
using System.Collections;
using ActionKit;

namespace Game;

/// <summary>Makes an enemy's ring as wide as its brain looks.</summary>
public sealed class DetectionIndicatorRadiusProvider : Script
{
    public EntityDetectionIndicatorInitializer EntityDetectionIndicator = null!;
    public TargetInRadiusDecision RadiusDetection = null!;

    public void UpdateRadius() => EntityDetectionIndicator.Initialize(RadiusDetection.Radius);

    protected override void OnActivated() => Run(UpdateOnceSetUp());

    IEnumerator UpdateOnceSetUp()
    {
        // The wait lets a radius that is set during activation count.
        yield return null;
        UpdateRadius();
    }
}
