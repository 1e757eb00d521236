using Silk.NET.OpenGL;

namespace Corvalt;

/// <summary>The shaders that light meshes, and the sun, shadows and lamps that they need to know of.</summary>
sealed class ToonLight : IDisposable
{
    /// <summary>Texels that a surface steps off itself before it looks for its shadow, for one look and for the wide filter.</summary>
    const float Lift = 1, FineLift = 2.2f;

    readonly Shader unlamped, lamped, translucent;
    readonly Vector4[] lampPlaces, lampColours;
    readonly float lift;

    public ToonLight(GL gl, bool fine)
    {
        (int lamps, int texels, lift) = fine ? (8, 2048, FineLift) : (3, 1024, Lift);
        string filter = fine ? "FINE" : "COARSE";
        unlamped = new(gl, "Toon", filter);
        lamped = new(gl, "Toon", filter, $"LAMPS {lamps}");
        translucent = new(gl, "Toon", filter, "TRANSLUCENT");
        (lampPlaces, lampColours) = (new Vector4[lamps], new Vector4[lamps]);
        (Shadows, Fit) = (Target.ForShadows(gl, texels), new(texels));
    }

    public Target Shadows { get; }
    public ShadowFit Fit { get; }

    /// <param name="shadowed">Off for what no shadow may dim.</param>
    public void UseForOpaque(in View view, List<Light> lights, bool shadowed = true)
    {
        var shader = lights.Count > 0 ? lamped : unlamped;
        Use(shader, view);
        if (!shadowed) shader.Set("toShadow", Matrix4x4.CreateScale(0) with { M43 = -1 });
        if (lights.Count == 0) return;

        Array.Clear(lampColours);
        for (int i = 0; i < Math.Min(lights.Count, lampPlaces.Length); i++)
        {
            lampPlaces[i] = new(lights[i].Transform.Position - view.Origin, 1 / MathF.Max(lights[i].Range * lights[i].Range, 1e-4f));
            lampColours[i] = lights[i].Colour.AsVector() * lights[i].Intensity;
        }
        lamped.Set("lampPlaces", lampPlaces);
        lamped.Set("lampColours", lampColours);
    }

    /// <summary>From places as the shaders count them.</summary>
    public Matrix4x4 ToShadow(in View view) => Matrix4x4.CreateTranslation(view.Origin) * Fit.ToClip;

    public void UseForTranslucent(in View view) => Use(translucent, view);

    public void Dispose()
    {
        foreach (var owned in (IDisposable[])[unlamped, lamped, translucent, Shadows]) owned.Dispose();
    }

    void Use(Shader shader, in View view)
    {
        view.Use(shader);
        shader.Set("toSun", view.Air.ToSun.Normalized);
        shader.Set("sun", view.Air.Sun);
        shader.Set("shade", view.Air.Shade);
        shader.Set("rim", view.Air.Rim);
        shader.Set("shadows", Shadows, unit: 2);
        shader.Set("toShadow", ToShadow(view));
        shader.Set("shadowLift", Fit.TexelSize * lift);
        shader.Set("shadowTexel", 1f / Shadows.Width);
    }
}
