/*
 * Builds the two halves of a transition from its settings. TransitionManager calls Begin first,
 * which stores the settings and creates the entry half, and after the cut OnSceneLoad, which swaps
 * it for the exit half and sets the timer that destroys the whole object.
 */
namespace Game;

/// <summary>The canvas that covers the game during a transition. It outlives a scene load, and removes itself after its exit.</summary>
public sealed class Transition : Script
{
    TransitionSettings settings = null!;
    SceneObject? entry;

    public void Begin(TransitionSettings transitionSettings)
    {
        settings = transitionSettings;
        Object.SurviveLoads();
        Require<Canvas>().ReferenceSize = settings.ReferenceResolution;
        entry = CreateHalf(settings.TransitionIn);
    }

    /// <summary>Plays the exit, once.</summary>
    public void OnSceneLoad()
    {
        // The entry is switched off just below, so a second call stops here, as does one before
        // Begin.
        if (entry is not { Active: true }) return;
        entry.Active = false;
        // With the times following the speed, a DestroyTime of 3 at speed 2 destroys it after 1.5
        // seconds.
        Tweens.After(settings.Adjusted(settings.DestroyTime), () => Objects.Destroy(Object)).Unscaled().BindTo(this);
        CreateHalf(settings.TransitionOut);
    }

    SceneObject CreateHalf(Template template)
    {
        var half = Objects.Create(template, Object);
        half.GetOrAdd<UiGroup>().TakesTouches = settings.BlockRaycasts;
        half.Transform.LocalScale *= new Vector3(settings.FlipX ? -1 : 1, settings.FlipY ? -1 : 1, 1);
        if (!settings.IsCutoutTransition)
            foreach (var part in half.Children.Prepend(half)) Tint(part.Get<Image>());
        // Speed 0 leaves the animators as the template has them. An animator on the half itself
        // takes precedence; only without one are its children's set.
        if (settings.TransitionSpeed != 0)
            foreach (var part in half.Get<Animator>() is null ? half.Children : [half])
                part.Get<Animator>()?.Speed = settings.TransitionSpeed;
        return half;
    }

    void Tint(Image? image)
    {
        image?.Colour *= settings.ColorTint;
        if (settings.ColorTintMode == ColorTintMode.Add) image?.Material = ImageMaterial.Additive;
    }
}
