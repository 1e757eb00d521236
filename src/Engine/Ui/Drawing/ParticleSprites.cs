/*
 * Draws the particles of an effect by handing the brush a white sprite for each, with a centre,
 * size, angle and colour. The effect's look picks the sprite and how motion or spin bends its
 * size. The sprites are static and shared by all effects; their callbacks draw shapes in
 * proportion to the size they are given.
 */
using SkiaSharp;

namespace Engine;

/// <summary>How the particles of an effect look under a canvas.</summary>
static class ParticleSprites
{
    /// <summary>
    /// Must stay above the sprites: static fields initialise in textual order, and each sprite
    /// reads this at once.
    /// </summary>
    static readonly Vector2 Size = new(96);

    static readonly Sprite Glow = Disc((0, 255), (0.25f, 170), (0.6f, 40), (1, 0));
    static readonly Sprite Spark = Disc((0, 255), (0.88f, 255), (1, 0));
    static readonly Sprite Ring = Disc((0.74f, 0), (0.9f, 255), (0.96f, 255), (1, 0));
    static readonly Sprite Smoke = Disc((0, 255), (0.65f, 220), (1, 0));

    /// <summary>Confetti.</summary>
    static readonly Sprite Chunk = new(Size, static (canvas, size) =>
    {
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawRoundRect(0, size.Y / 5, size.X, size.Y * 3 / 5, size.X / 10, size.X / 10, paint);
    });

    public static void Paint(ParticleEffect effect, in Brush brush)
    {
        foreach (var particle in effect.Particles)
        {
            var (centre, size) = (particle.Position.XY, new Vector2(particle.Size));
            switch (effect.Look)
            {
                case ParticleLook.Spark:
                    var velocity = particle.Velocity.XY;
                    // Longer along its own X only, which the angle below turns into the direction
                    // of flight: velocity (3, 4) at a stretch of 0.1 adds 0.5.
                    size.X += velocity.Length() * effect.Stretch;
                    brush.Paint(Spark, centre, size, MathF.Atan2(velocity.Y, velocity.X) * Maths.ToDegrees, particle.Colour);
                    break;
                case ParticleLook.Chunk:
                    // Tumbling: full height at 0°, none at 45°, negative from there to 135°.
                    size.Y *= MathF.Cos(2 * particle.Angle * Maths.ToRadians);
                    brush.Paint(Chunk, centre, size, particle.Angle, particle.Colour);
                    break;
                default:
                    var sprite = effect.Look switch { ParticleLook.Ring => Ring, ParticleLook.Smoke => Smoke, _ => Glow };
                    // Only the glow is additive, and it also serves any look without a case.
                    brush.Paint(sprite, centre, size, 0, particle.Colour, additive: sprite == Glow);
                    break;
            }
        }
    }

    /// <summary>White, with these alphas from the centre to the rim.</summary>
    static Sprite Disc(params (float At, byte Alpha)[] stops) => new(Size, (canvas, size) =>
    {
        SKColor[] colours = [.. stops.Select(stop => SKColors.White.WithAlpha(stop.Alpha))];
        float[] places = [.. stops.Select(stop => stop.At)];
        // Clamping repeats the last stop beyond the rim, so its alpha of 0 keeps the corners
        // clear.
        using var shader = SKShader.CreateRadialGradient(size / 2, size.X / 2, colours, places, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawPaint(paint);
    });
}
