/*
 * AsPlayed and CloseUp photograph the world through the main camera and pass the bitmap to Cut,
 * which disposes it and returns a copy of one part. CloseUp borrows the camera and puts it back
 * afterwards. Silhouette builds on CloseUp: it hides everything else, blackens the enemy before a
 * white sky, restores the scene and then works on pixels alone. Portrait needs no scene and draws
 * a sprite on a plain ground. The bitmaps returned are the caller's to dispose.
 */
using ActionKit;
using Content;
using Corvalt;
using SkiaSharp;

namespace Tour;

/// <summary>Photographs the enemy of a duel without moving the battle on.</summary>
sealed class EnemyCamera(Display display, EnemyDuel duel)
{
    const int SilhouetteSize = 40, PortraitSize = 128;

    /// <summary>How a close-up is taken, in degrees.</summary>
    const float Lens = 20, ClosePitch = 32, Turn = 28;

    /// <summary>The part of the player's picture between the robot and the enemy, pixel for pixel, without the UI.</summary>
    public SKBitmap AsPlayed(int width, int height)
    {
        var enemy = Camera.Main!.WorldToScreen(duel.Bodies.LastOrDefault(duel.Enemy).Transform.Position + Vector3.Up).XY;
        var robot = Camera.Main.WorldToScreen(BattleTest.Robot.Transform.Position).XY;
        // Limits how far the cut's middle may stray from the enemy towards the robot. In a cut of
        // 400 by 320 that is 120 and 96 pixels, which leaves the enemy's point at least 80 from
        // the sides and 64 from top and bottom.
        var reach = new Vector2(width, height) * 0.3f;
        return Cut(display.PhotographWorld(), Vector2.Clamp((enemy + robot) / 2, enemy - reach, enemy + reach), width, height);
    }

    /// <param name="pitch">Degrees above the ground.</param>
    /// <param name="turn">Degrees round from its front.</param>
    public SKBitmap CloseUp(float pitch = ClosePitch, float turn = Turn)
    {
        var camera = Camera.Main!;
        var (position, rotation, lens) = (camera.Transform.Position, camera.Transform.Rotation, camera.FieldOfView);
        var boxes = Meshes().ConvertAll(view => view.Bounds);
        // With no meshes the box starts at the enemy's position and reaches one unit along each
        // axis, so there is still something to aim at.
        var least = boxes.Select(box => box.Centre - box.Extents).DefaultIfEmpty(duel.Enemy.Transform.Position).Aggregate(Vector3.Min);
        var most = boxes.Select(box => box.Centre + box.Extents).DefaultIfEmpty(least + Vector3.One).Aggregate(Vector3.Max);
        var body = duel.Bodies.LastOrDefault(duel.Enemy);
        float facing = (body.Get<Character>()?.Model ?? body).Transform.Forward.Yaw;
        // A box with a diagonal of 2 gives 0.84 / tan 10° = 4.76, and the 1 added below makes it
        // 5.76.
        float distance = 0.42f * Vector3.Distance(least, most) / MathF.Tan(Lens / 2 * Maths.ToRadians);
        camera.FieldOfView = Lens;
        // The half turn sets the camera before the enemy's face, looking back at it.
        camera.Transform.Euler = new(pitch, facing + 180 + turn, 0);
        camera.Transform.Position = (least + most) / 2 - camera.Transform.Forward * (distance + 1);
        var picture = Cut(display.PhotographWorld(), Screen.Size / 2, Screen.Height, Screen.Height);
        (camera.Transform.Position, camera.Transform.Rotation, camera.FieldOfView) = (position, rotation, lens);
        return picture;
    }

    /// <summary>Filled black, from the height of the battle's camera.</summary>
    public SKBitmap Silhouette()
    {
        var own = Meshes();
        // Made a list before anything is hidden, so that the same ones are shown again at the end.
        var others = Visual.All.Except(own).ToList();
        foreach (var other in others) other.Visible = false;
        var air = Atmosphere.Current;
        // ConvertAll reads the tints at once, before the first is blackened, and in the order of
        // the meshes, by which Zip later gives them back.
        var (sky, vignette, tints) = (air.Sky, air.Vignette, own.ConvertAll(view => view.Material.Tint));
        (air.Sky, air.Vignette) = (Colour.White, 0);
        foreach (var view in own) view.Material.Tint = Colour.Black;
        using var large = CloseUp(BattleCamera.Pitch);
        (air.Sky, air.Vignette) = (sky, vignette);
        foreach (var (view, tint) in own.Zip(tints)) view.Material.Tint = tint;
        foreach (var other in others) other.Visible = true;

        var dark = large.Pixels.Select(pixel => pixel.Green < 160).ToArray();
        large.Pixels = [.. dark.Select(isDark => isDark ? SKColors.Black : SKColors.White)];
        // Should no pixel be dark, index 0 stands in, and the cut is the single pixel at the top
        // left instead of an exception.
        var filled = dark.Index().Where(pixel => pixel.Item).Select(pixel => pixel.Index).DefaultIfEmpty().ToList();
        int left = filled.Min(at => at % large.Width), right = filled.Max(at => at % large.Width);
        // Indices run row by row and ascend, so the first and last dark ones give the top and
        // bottom rows. At a width of 720, index 1450 is row 2, column 10.
        int top = filled[0] / large.Width, bottom = filled[^1] / large.Width;
        int side = Math.Max(right - left, bottom - top) + 1;
        // Cut disposes what it gets, hence the copy, and it counts height from the bottom, hence
        // the subtraction.
        using var tight = Cut(large.Copy(), new((left + right) / 2, large.Height - (top + bottom) / 2), side, side);
        return tight.Resize(new SKSizeI(SilhouetteSize, SilhouetteSize), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }

    public static SKBitmap Portrait(string address)
    {
        var picture = new SKBitmap(PortraitSize, PortraitSize);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(new SKColor(0x34, 0x40, 0x6A));
        Assets.Load<Sprite>(address).Draw(canvas, new(PortraitSize));
        return picture;
    }

    /// <summary>
    /// Distinct keeps a mesh that is reached through two bodies from being listed twice.
    /// </summary>
    List<MeshView> Meshes() => [.. duel.Bodies.SelectMany(EnemyDuel.MeshesOf).Distinct()];

    /// <summary>Disposes the whole.</summary>
    /// <param name="centre">In pixels from the bottom left.</param>
    static SKBitmap Cut(SKBitmap whole, Vector2 centre, int width, int height)
    {
        using (whole)
        using (var part = new SKBitmap())
        {
            // Near an edge the part slides inward instead of shrinking: a width of 400 centred on
            // 100 would start at -100 and starts at 0. The part must not be larger than the whole,
            // or Clamp throws.
            int left = Math.Clamp((int)centre.X - width / 2, 0, whole.Width - width);
            int top = Math.Clamp(whole.Height - (int)centre.Y - height / 2, 0, whole.Height - height);
            whole.ExtractSubset(part, SKRectI.Create(left, top, width, height));
            // The subset shares the pixels of the whole, which is disposed on leaving, so only a
            // copy can be returned.
            return part.Copy();
        }
    }
}
