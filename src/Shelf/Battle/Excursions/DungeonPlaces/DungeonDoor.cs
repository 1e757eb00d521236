using Game;
using static Content.Rig;

namespace Content;

/// <summary>
/// A gate of red-hot spikes that shoots up between two posts. Their lamps tell from afar whether it is shut. It stands about the middle
/// of a cell's edge, with its outside at +z.
/// </summary>
sealed class DungeonDoor(Palette palette)
{
    const uint Iron = 0x3A3F5C, Hot = 0xFF5A3C, Flame = 0xFFB05A, Calm = 0xFFE6B0, Dire = 0xC070FF, Bone = 0xE8DCC4;

    /// <summary>Between the posts.</summary>
    const float Opening = 3;

    /// <summary>From the middle to a post's, across and inwards.</summary>
    const float PostX = Opening / 2 + 0.25f, PostZ = -0.25f;

    static readonly Mesh Spikes = Mesh(m =>
    {
        for (int i = -2; i <= 2; i++)
            m.Cone(Iron, new(i * 0.66f, 0.9f, 0), new(0.62f, 1.8f, 0.62f), segments: 4, faceted: true)
                .Cone(Paint.Glowing(Flame), new(i * 0.66f, 1.6f, 0), new(0.2f, 0.4f, 0.2f), segments: 4);
        m.Block(Paint.Glowing(Hot), new(0, 0.6f, 0), new(Opening + 0.2f, 0.16f, 0.2f))
            .Block(Paint.Glowing(Hot), new(0, 1.1f, 0), new(Opening + 0.2f, 0.12f, 0.16f));
    });

    static readonly Mesh Lamps = Mesh(m => m.Mirrored(() => m
        .Ball(Paint.Glowing(0xFFFFFF), new(PostX, 2.05f, PostZ), new(0.5f), segments: 6)));

    static readonly Mesh Horns = Mesh(m => m.Mirrored(() => m.Extrude(Bone, new(PostX, 1.9f, PostZ),
        [new(-0.3f, 0), new(0.3f, 0), new(0.75f, 0.8f), new(0.35f, 1.7f), new(0.3f, 0.85f)], depth: 0.4f)));

    readonly Mesh frame = Mesh(m => m
        .Quad(Masonry.Shaded(palette, -0.1f), new(0, Floor.Top, -0.3f), new(Opening, 0.9f))
        .Mirrored(() => m
            .Block(palette.Verge, new(PostX, 0.9f, PostZ), new(0.6f, 1.8f, 0.8f))
            .Block(Masonry.Shaded(palette, 0.16f), new(PostX, 1.85f, PostZ), new(0.8f, 0.14f, 1))));

    public SceneObject Build() => Build(Calm);

    /// <summary>The door of the last room has horns, and lamps of another colour when it is open.</summary>
    public SceneObject BuildHorned() => Build(Dire).Holding(Part("Horns", Horns));

    /// <summary>A doorway that nothing shuts.</summary>
    public SceneObject BuildOpen() => Part("Arch", frame);

    /// <param name="open">The colour of its lamps while nothing shuts it.</param>
    SceneObject Build(uint open)
    {
        var blocker = Objects.New("Blocker").OnLayer(GameLayers.Wall).With(RoomShell.Barrier(RoomPlan.CellSize)).Inactive();
        return Objects.New("Door").With(new Door())
            .Holding(
                Part("Frame", frame),
                Part("Lamps", Lamps).As(out MeshView lamps),
                Part("Spikes", Spikes).At(0, 0, PostZ).As(out var spikes),
                Objects.New("Connector").With(new DoorConnector { DoorBlocker = blocker }).Holding(blocker))
            .With(new GateLook { Spikes = spikes.Transform, Lamps = lamps, Open = Colour.Hex(open) });
    }

    /// <summary>Moves the spikes and colours the lamps after the door beside it.</summary>
    sealed class GateLook : Script
    {
        const float Sunk = -2.2f, ShutSeconds = 0.16f, OpenSeconds = 0.5f;

        public Transform Spikes = null!;
        public MeshView Lamps = null!;
        public Colour Open;

        Door door = null!;
        bool wasShut;
        float height;

        protected override void OnStarted()
        {
            door = Require<Door>();
            (wasShut, height) = (door.IsShut, door.IsShut ? 1 : 0);
        }

        protected override void OnFrame(float dt)
        {
            if (door.IsShut != wasShut)
                Audio.Play(wasShut ? "sounds/gate-open" : "sounds/gate-shut", new() { Position = Transform.Position });
            wasShut = door.IsShut;
            height = Maths.MoveTowards(height, wasShut ? 1 : 0, dt / (wasShut ? ShutSeconds : OpenSeconds));
            Spikes.LocalPosition = Spikes.LocalPosition with { Y = Sunk * (1 - height) };
            Lamps.Material.Tint = Colour.Lerp(Open, Colour.Hex(Hot), height);
        }
    }
}
