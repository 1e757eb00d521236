/*
 * Builds the passages that fill a room's doorways: gated doors from Build and open ones from Arch.
 * Build puts the frame, lamps, gate and an inactive blocker under one root that carries the Door.
 * GateLook, on the same root, reads Door.IsShut in each frame and turns it into the gate's height,
 * the lamps' tint and a sound; it never changes the door itself.
 */
using Game;
using static Content.Feedbacks;
using static Content.Rig;

namespace Content;

/// <summary>A gate of red-hot spikes between two posts, which shoots up when it shuts. Its lamps tell from afar whether it is open.</summary>
static class DungeonDoor
{
    const uint Iron = 0x3A3F5C, Hot = 0xFF5A3C, Flame = 0xFFB05A, Calm = 0xFFE6B0;
    const float Opening = 3;

    static readonly Mesh Gate = Mesh(m =>
    {
        // The spikes stand at x from -1.32 to 1.32 and are 0.62 wide, so the outer ones reach 1.63
        // and sink into the posts, which begin at 1.45.
        for (int i = 0; i < 5; i++)
            m.Cone(Iron, new((i - 2) * 0.66f, 0.9f, 0), new(0.62f, 1.8f, 0.62f), segments: 4, faceted: true)
                .Cone(Paint.Glowing(Flame), new((i - 2) * 0.66f, 1.6f, 0), new(0.2f, 0.4f, 0.2f), segments: 4);
        m.Block(Paint.Glowing(Hot), new(0, 0.6f, 0), new(Opening + 0.2f, 0.16f, 0.2f))
            .Block(Paint.Glowing(Hot), new(0, 1.1f, 0), new(Opening + 0.2f, 0.12f, 0.16f));
    });

    /// <summary>
    /// White, because GateLook supplies the colour through the tint.
    /// </summary>
    static readonly Mesh Lamp = Mesh(m => m.Mirrored(() => m
        .Ball(Paint.Glowing(0xFFFFFF), new(Opening / 2 + 0.25f, 2.05f, 0), new(0.5f), segments: 6)));

    /// <summary>On the posts of the last gate.</summary>
    static readonly Mesh Horns = Mesh(m => m.Mirrored(() => m
        .Extrude(0xE8DCC4, new(Opening / 2 + 0.25f, 1.9f, -0.25f),
            [new(-0.3f, 0), new(0.3f, 0), new(0.75f, 0.8f), new(0.35f, 1.7f), new(0.3f, 0.85f)], depth: 0.4f)));

    /// <summary>Stands on the edge of a cell as <see cref="Masonry"/> does.</summary>
    /// <param name="leadsToBoss">It has horns.</param>
    public static SceneObject Build(Palette palette, bool leadsToBoss = false)
    {
        // Modelled anew for each door, since it takes its colours from the palette; the gate,
        // lamps and horns are shared meshes.
        var frame = Mesh(m => m
            .Quad(Masonry.Shaded(palette, -0.1f), new(0, 0.026f, -0.3f), new(Opening, 0.9f))
            .Mirrored(() => m
                .Block(palette.Verge, new(Opening / 2 + 0.25f, 0.9f, -0.25f), new(0.6f, 1.8f, 0.8f))
                .Block(Masonry.Shaded(palette, 0.16f), new(Opening / 2 + 0.25f, 1.85f, -0.25f), new(0.8f, 0.14f, 1))));
        // As wide as the whole cell, not just the opening. The connector below needs it both as
        // its DoorBlocker and as a child.
        var blocker = Objects.New("Blocker").OnLayer(GameLayers.Wall).With(RoomShell.WallBox(RoomPlan.CellSize)).Inactive();
        var door = Objects.New("Door").With(new Door())
            .Holding(
                Part("Frame", frame), Part("Lamps", Lamp).At(0, 0, -0.25f).As(out MeshView lamps),
                Part("Gate", Gate).At(0, 0, -0.25f).As(out var gate),
                Objects.New("Connector").With(new DoorConnector { DoorBlocker = blocker }).Holding(blocker));
        if (leadsToBoss) door.Holding(Part("Horns", Horns));
        return door.With(new GateLook { Gate = gate.Transform, Lamps = lamps });
    }

    /// <summary>A doorway without a gate.</summary>
    public static SceneObject Arch(Palette palette) => Part("Arch", Mesh(m => m
        .Quad(Masonry.Shaded(palette, -0.1f), new(0, 0.026f, -0.3f), new(Opening + 0.2f, 0.9f))
        .Mirrored(() => m.Block(palette.Verge, new(Opening / 2 + 0.25f, 0.6f, -0.25f), new(0.5f, 1.2f, 0.6f)))));

    /// <summary>Moves the gate and colours its lamps after the door beside it.</summary>
    sealed class GateLook : Script
    {
        /// <summary>
        /// The spikes are 1.8 high, so at -2.2 their tips lie 0.4 under the ground.
        /// </summary>
        const float Sunk = -2.2f, ShutSeconds = 0.16f, OpenSeconds = 0.5f;

        public Transform Gate = null!;
        public MeshView Lamps = null!;

        /// <summary>
        /// From 0, sunk and open, to 1, raised and shut.
        /// </summary>
        float height;
        bool wasShut;

        /// <summary>
        /// Takes over the door's present state, so that a door which starts shut neither rises nor
        /// sounds in its first frame.
        /// </summary>
        protected override void OnStarted() => (wasShut, height) = (Require<Door>().IsShut, Require<Door>().IsShut ? 1 : 0);

        protected override void OnFrame(float dt)
        {
            bool isShut = Require<Door>().IsShut;
            // Must come before wasShut is overwritten, or no change would be noticed.
            if (isShut != wasShut) Audio.Play(isShut ? "sounds/gate-shut" : "sounds/gate-open", new() { Position = Transform.Position });
            wasShut = isShut;
            // A frame of 0.016 s adds 0.1 when shutting but takes off only 0.032 when opening. A
            // door that turns back midway goes on from its present height.
            height = Maths.MoveTowards(height, isShut ? 1 : 0, dt / (isShut ? ShutSeconds : OpenSeconds));
            Gate.LocalPosition = Gate.LocalPosition with { Y = Sunk * (1 - height) };
            Lamps.Material.Tint = Colour.Lerp(Colour.Hex(Calm), Colour.Hex(Hot), height);
        }
    }
}
