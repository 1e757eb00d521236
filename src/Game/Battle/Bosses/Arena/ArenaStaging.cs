using ActionKit;

namespace Game;

/// <summary>While a location has a boss's arena: clears it of obstacles, dresses it and darkens all round it.</summary>
public sealed class ArenaStaging : Script
{
    /// <summary>Obstacles this near the arena sink too, or the fence would run through them.</summary>
    const float FenceRoom = 2;

    /// <summary>In which the gloom comes. It goes with the fence, without which its straight edge would be seen.</summary>
    const float FadeSeconds = 1.2f;

    public BattleGround Ground = null!;

    /// <summary>Shown in the arena's middle.</summary>
    public SceneObject Dressing = null!;

    /// <summary>Lies on the ground about the arena's middle; it fades in and out.</summary>
    public MeshView Gloom = null!;

    float gloom;
    bool wasClosed;

    /// <summary>Before an obstacle pushes out who stands in it as a battle goes on, perhaps across the fence.</summary>
    protected override int Order => FrameOrder.Motors - 1;

    protected override void OnFrame(float dt)
    {
        bool isClosed = Ground.GetBossBorder().IsSet;
        if (isClosed && !wasClosed) Close(Ground.OpenGround!.Value);
        if (wasClosed && !isClosed)
            foreach (var part in Dressing.AllInChildren<RiseFromGround>()) part.Sink();
        wasClosed = isClosed;

        gloom = Maths.MoveTowards(gloom, isClosed ? 1 : 0, dt / (isClosed ? FadeSeconds : RiseFromGround.SinkSeconds));
        if (!isClosed && gloom <= 0) Dressing.Active = false;
        (Gloom.Visible, Gloom.Material.Tint.A) = (gloom > 0, gloom);
    }

    // Nobody stands beyond the fence. By now all that turns has turned.
    protected override void OnLateFrame(float dt)
    {
        var ground = Ground.OpenGround;
        Atmosphere.Current.WarnedGround = Ground.GetBossBorder().IsSet ? ground : null;
        for (int i = 0; i < Visual.All.Count; i++)
            if (Visual.All[i] is GroundMark { Warns: true } mark) mark.KeepTo(ground, Terrain.UsualRadius);
    }

    void Close(Bounds arena)
    {
        Dressing.Transform.Position = Gloom.Transform.Position = arena.Centre;
        Dressing.Transform.Rotation = Gloom.Transform.Rotation = Quaternion.FromYaw(arena.Size.X < arena.Size.Z ? 90 : 0);

        // It may still be sinking after an earlier boss.
        Dressing.Active = false;
        Dressing.Active = true;

        var cleared = Bounds.Between(arena.Min - new Vector3(FenceRoom), arena.Max + new Vector3(FenceRoom));
        foreach (var obstacle in Objects.All<Obstacle>())
            if (obstacle.Body.Bounds.Intersects(cleared)) obstacle.Sink();
    }
}
