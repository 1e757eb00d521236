/*
 * Runs the same checks over three character controllers behind one wrapper, which Character builds
 * by kind. One test walks a body into a wall; the other copies a character and changes only the
 * copy.
 */
namespace Game.Tests;

public sealed class CharacterControllerTests : EngineTest
{
    public enum Kind { Walking, Capsule, Rigid }

    [Theory]
    [InlineData(Kind.Walking, true)]
    [InlineData(Kind.Capsule, false)]
    [InlineData(Kind.Rigid, true)]
    public void Only_the_bare_capsule_passes_through_a_wall(Kind kind, bool stops)
    {
        // The wall is 1 wide, so its face is at 1.5, and a body held by it stops with its centre
        // at 1. Unhindered, 60 frames at speed 4 lead to 4.
        Objects.New("Wall").At(2, 0).Scaled(1, 100, 10).Add<BoxCollider>();
        var body = Character(kind);

        for (int i = 0; i < 60; i++)
        {
            Step();
            body.SimpleMove(body.Transform, new(4, 0, 0), FrameTime);
        }

        Assert.Equal(stops ? 1 : 4, body.Transform.Position.X, tolerance: 0.1);
    }

    [Theory]
    [InlineData(Kind.Walking)]
    [InlineData(Kind.Capsule)]
    [InlineData(Kind.Rigid)]
    public void A_copy_moves_and_resizes_itself_and_not_its_original(Kind kind)
    {
        var original = Character(kind);
        var copy = Objects.Copy(original.Object).At(0, 0, 5).Require<CharacterControllerWrapper>();

        copy.Height = 3;
        copy.Move(copy.Transform, Vector3.Right);

        // The height is read from the copy's own collider: a copied wrapper still tied to the
        // original's parts would resize and move the wrong character.
        Assert.Equal((3, 2), (copy.Object.Require<CapsuleCollider>().Height, original.Height));
        Assert.Equal((new(1, 0, 5), Vector3.Zero), (copy.Transform.Position, original.Transform.Position));
        Assert.Equal(30, copy.SlopeLimit);
    }

    static CharacterControllerWrapper Character(Kind kind)
    {
        var root = Objects.New("Character");
        ICharacterController controller = kind switch
        {
            Kind.Walking => new DefaultCharacterController(root.Add(new CharacterMover { SlopeLimit = 30 })),
            Kind.Capsule => new CapsuleController(root.Add<CapsuleCollider>()) { SlopeLimit = 30 },
            _ => new RigidbodyController(root.Add<CapsuleCollider>(), root.Add(new Body { UsesGravity = false })) { SlopeLimit = 30 },
        };
        return root.Add(new CharacterControllerWrapper { CharacterController = controller });
    }
}
