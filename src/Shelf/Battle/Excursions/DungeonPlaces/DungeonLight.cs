using Game;

namespace Content;

/// <summary>The light of one kind of room.</summary>
public sealed record DungeonLight(Colour Sun, Colour Shade, Colour Rim, Colour Fog)
{
    public static DungeonLight Of(uint sun, uint shade, uint rim, uint fog, float brightness = 1)
    {
        var warm = Colour.Hex(sun);
        return new(new(warm.R * brightness, warm.G * brightness, warm.B * brightness), Colour.Hex(shade), Colour.Hex(rim),
            Colour.Hex(fog, 0.55f));
    }
}

/// <summary>The air of a dungeon takes on the light of the room that the robot is in.</summary>
sealed class DungeonAir : Script
{
    /// <summary>How quickly it does.</summary>
    const float Sharpness = 2.2f;

    public DungeonLight Light = null!;

    public static SceneObject Build(DungeonLight first)
    {
        var air = new Atmosphere
        {
            Sky = Colour.Hex(0x07080F), Vignette = 0.5f, FogStart = 44, FogEnd = 78, ShadowDistance = 2 * BattleCamera.Distance,
            Sun = first.Sun, Shade = first.Shade, Rim = first.Rim, Fog = first.Fog,
        };
        return Objects.New("Air").With(air).With(new FailingSight()).With(new DungeonAir { Light = first });
    }

    protected override void OnFrame(float dt)
    {
        var (air, share) = (Require<Atmosphere>(), Maths.Damp(Sharpness, dt));
        air.Sun = Colour.Lerp(air.Sun, Light.Sun, share);
        air.Shade = Colour.Lerp(air.Shade, Light.Shade, share);
        air.Rim = Colour.Lerp(air.Rim, Light.Rim, share);
        air.Fog = Colour.Lerp(air.Fog, Light.Fog, share);
    }
}

/// <summary>A room lies in the dark until the robot first enters it. Then its lamps flare up, and stay lit.</summary>
sealed class RoomLamps : Script
{
    const float FadeSeconds = 0.7f;

    /// <summary>What multiplies the colours of an unlit room.</summary>
    static readonly Colour Dark = Colour.Hex(0x3C4266);

    public DungeonLight Light = null!;
    public SceneObject Lit = null!;

    List<(MeshView View, Colour Tint)> views = [];
    RoomWatch watch = null!;
    float brightness;
    bool isLit;

    protected override void OnStarted()
    {
        (watch = Objects.First<RoomWatch>()!).Entered.Add(LightUp);
        views = Lit.AllInChildren<MeshView>(inactiveToo: true).ConvertAll(view => (view, view.ShownMaterial.Tint));
        Show();
    }

    protected override void OnDestroyed() => watch?.Entered.Remove(LightUp);

    protected override void OnFrame(float dt)
    {
        if (!isLit || brightness >= 1) return;
        brightness = MathF.Min(1, brightness + dt / FadeSeconds);
        Show();
    }

    void LightUp(RoomOutline entered)
    {
        if (entered.Object != Object) return;
        Objects.First<DungeonAir>()!.Light = Light;
        if (!isLit) Audio.Play("sounds/flame-up");
        isLit = true;
    }

    void Show()
    {
        foreach (var (view, tint) in views) view.Material.Tint = tint * Colour.Lerp(Dark, Colour.White, Ease.OutCubic.At(brightness));
    }
}
