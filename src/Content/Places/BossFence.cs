using ActionKit;
using Game;
using static Content.Rig;

namespace Content;

/// <summary>The fence that shoots up round a boss fight: iron pylons with red-hot rails.</summary>
public static class BossFence
{
    const uint Iron = 0x3A3F5C, Hot = 0xFF5A3C, Tip = 0xFFB05A;

    /// <summary>Enough for the whole ring.</summary>
    const int Pieces = 72;

    /// <summary>One cell long, along z.</summary>
    static readonly Mesh Pylon = Mesh(m => m
        .Block(Iron, new(0, 0.1f, 0), new(0.7f, 0.2f, 1))
        .Block(Iron, new(0, 0.65f, 0), new(0.44f, 0.9f, 0.44f), taper: 0.7f)
        .Cone(Paint.Glowing(Tip), new(0, 1.35f, 0), new(0.36f, 0.5f, 0.36f), segments: 4, faceted: true)
        .Block(Paint.Glowing(Hot), new(0, 0.85f, 0), new(0.1f, 0.1f, 1))
        .Block(Paint.Glowing(Hot), new(0, 0.48f, 0), new(0.1f, 0.1f, 1)));

    public static SimplePool Pool() => new() { Builder = new(Piece), Size = Pieces };

    static SceneObject Piece() =>
        Objects.New("BossFence").Holding(Field.Wall(Vector2.Zero, Vector2.One), Part("Pylon", Pylon).With(new RiseFromGround()))
            .With(new FeedbackPlayer(new SoundFeedback("sounds/fence")) { PlaysWhenActivated = true });
}
