namespace Engine;

/// <summary>The light and air of a place. The one activated last holds.</summary>
public sealed class Atmosphere : Component
{
    static readonly List<Atmosphere> running = [];
    static readonly Atmosphere noon = new();

    /// <summary>What shows where nothing stands.</summary>
    public Colour Sky = Colour.Hex(0x222646);

    /// <summary>From the ground towards the sun; any length.</summary>
    public Vector3 ToSun = new(-0.45f, 1, -0.35f);

    /// <summary>Multiplies the colours that lie in the sun.</summary>
    public Colour Sun = new(1, 0.98f, 0.93f);

    /// <summary>Multiplies the colours that lie in shadow.</summary>
    public Colour Shade = new(0.56f, 0.6f, 0.78f);

    /// <summary>Added along edges that turn away from the eye.</summary>
    public Colour Rim = new(0.14f, 0.19f, 0.26f);

    /// <summary>What far things fade to; its alpha is the most they fade.</summary>
    public Colour Fog = Colour.Clear;

    /// <summary>The distances from the camera at which fog begins and is thickest.</summary>
    public float FogStart = 25, FogEnd = 60;

    /// <summary>From 0 to 1: how much the corners of the picture darken.</summary>
    public float Vignette = 0.2f;

    /// <summary>From 0 to 1: how much the colours of a crowd far from the <see cref="Protagonist"/> fade into one dark tone.</summary>
    public float CrowdDusk = 0.53f;

    /// <summary>Up to this distance they keep their colours: the front of a horde.</summary>
    public float CrowdFront = 6;

    /// <summary>Multiplies what the fight leaves on the ground.</summary>
    public Colour Stains = Colour.White;

    /// <summary>What is laid over the edge of the picture, all round.</summary>
    public Colour Edge = Colour.Clear;

    /// <summary>The width of the ink lines, in pixels of a picture 960 high.</summary>
    public float OutlineWidth = 2.1f;

    /// <summary>
    /// The height of the flat shapes that are painted on the ground. Things stand a little deeper, and their outlines begin only above the
    /// paint. Zero where the floor isn't painted.
    /// </summary>
    public float PaintHeight;

    /// <summary>Shadows reach this far from the camera; the less, the crisper they are.</summary>
    public float ShadowDistance = 40;

    /// <summary>Ground marks that warn are cut off at its edge; none to draw them whole.</summary>
    public Bounds? WarnedGround;

    /// <summary>Nothing is steered here: a slow machine should keep the picture sharp rather than quick.</summary>
    public bool IsCalm;

    public static Atmosphere Current => running.Count > 0 ? running[^1] : noon;

    protected override void OnActivated() => running.Add(this);
    protected override void OnDeactivated() => running.Remove(this);
}
