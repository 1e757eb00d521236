using ActionKit;
using Game;

namespace Content;

/// <summary>A spot that takes the place of its forerunner while that still shows, so that its fire never goes out.</summary>
sealed class Everburning : Script
{
    /// <summary>The share of its size from which it then flares up.</summary>
    const float Kept = 0.94f;

    SceneObject Reach => Object.Find("Reach")!;

    protected override void OnActivated()
    {
        var shown = Objects.All<Everburning>().Where(other => other != this && other.Reach.Active).ToList();
        if (!shown.Exists(forerunner => forerunner.Require<Glare>().IsSun)) Require<Glare>().Blaze();
        foreach (var forerunner in shown) forerunner.Reach.Active = false;
        Reach.Active = true;
        Require<DamageSpot>().EnableFeedback!.Effects.OfType<ScaleFeedback>().First().From = new(shown.Count > 0 ? Kept : 0);
    }
}
