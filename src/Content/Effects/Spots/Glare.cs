using Game;

namespace Content;

/// <summary>
/// The full light of a sun. It is there for the first second, and then flares up for a moment whenever it burns somebody: a light that
/// always shone would outshine the robot, its enemies and their warnings.
/// </summary>
sealed class Glare : Script
{
    const float BlazeSeconds = 1, FadeSeconds = 0.5f;

    /// <summary>The strength of a flare, and the one below which it is dark. Not nothing, of which no share could be taken back.</summary>
    const float Flare = 0.45f, Dark = 0.01f;

    MaterialVisual[] lights = [];
    float strength = 1, blazesUntil;

    public bool IsSun => Object.Find("Sun")!.Active;

    SceneObject Light => field ??= Object.Find("Blaze")!;

    public void Blaze()
    {
        blazesUntil = Clock.Now + BlazeSeconds;
        Shine(1);
    }

    protected override void OnCreated() => lights = [.. Light.AllInChildren<MaterialVisual>(inactiveToo: true)];

    protected override void OnActivated()
    {
        (blazesUntil, Light.Active) = (0, false);
        Listen(Require<DamageSpot>().Struck, victims =>
        {
            if (victims.Count > 0) Shine(MathF.Max(strength, Flare));
        });
    }

    protected override void OnLateFrame(float dt)
    {
        if (Light.Active && Clock.Now >= blazesUntil) Shine(strength - dt / FadeSeconds);
    }

    void Shine(float due)
    {
        due = MathF.Max(due, Dark);
        foreach (var light in lights) light.Material.Tint = light.Material.Tint.WithAlpha(light.Material.Tint.A * due / strength);
        strength = due;
        Light.Active = due > Dark;
    }
}
