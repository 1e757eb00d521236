namespace Corvalt;

/// <summary>The camera and the air of one frame.</summary>
readonly record struct View(Camera Camera, Atmosphere Air)
{
    public Matrix4x4 ToClip { get; } = Camera.View * Camera.Projection;
    public Vector3 Eye { get; } = Camera.Transform.Position;

    /// <summary>Makes the shader current and tells it what every shader of the world needs.</summary>
    public void Use(Shader shader)
    {
        shader.Use();
        shader.Set("toClip", ToClip);
        shader.Set("eye", Eye);
        shader.Set("fog", Air.Fog);
        shader.Set("fogRange", new Vector2(Air.FogStart, MathF.Max(Air.FogEnd, Air.FogStart + 0.01f)));
    }
}
