namespace Corvalt;

/// <summary>The camera and the air of one frame.</summary>
readonly record struct View(Camera Camera, Atmosphere Air)
{
    /// <summary>The ground below the eye, from which the shaders count.</summary>
    public Vector3 Origin { get; } = Camera.Transform.Position.Flat;

    public Vector3 Eye { get; } = Camera.Transform.Position;

    Matrix4x4 ToClip { get; } = Camera.ViewFrom(Camera.Transform.Position.Flat) * Camera.Projection;

    /// <summary>Makes the shader current and tells it what every shader of the world needs.</summary>
    public void Use(Shader shader)
    {
        shader.Use();
        shader.Set("toClip", ToClip);
        shader.Set("origin", Origin);
        shader.Set("eye", Eye - Origin);
        shader.Set("fog", Air.Fog);
        shader.Set("fogRange", new Vector2(Air.FogStart, MathF.Max(Air.FogEnd, Air.FogStart + 0.01f)));
    }
}
