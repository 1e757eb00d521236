/*
 * Checks that the model scaler works from the sizes its parts had at first, so that a later scale
 * replaces an earlier one.
 */
namespace Game.Tests;

public class ModelScalerTests : EffectsTest
{
    [Fact]
    public void Colliders_and_parts_grow_from_their_first_size_and_scales_do_not_compound()
    {
        var body = Objects.New("Body");
        var capsule = body.Add(new CapsuleCollider { Radius = 0.5f, Height = 2, Centre = Vector3.Up });
        var sphere = body.Add(new SphereCollider { Radius = 3, Centre = Vector3.Up });
        var part = Objects.New("Part", body).Transform;
        part.LocalPosition = Vector3.Forward;
        var scaler = body.Add(new CharacterModelScaler
        {
            ModelScalers =
                [new CharacterControllerScaler(capsule), new CharacterSphereColliderScaler(sphere), new TransformPositionScaler(part)],
        });

        scaler.ApplyScale(3);
        Step();
        scaler.ApplyScale(2);

        // Scale 2 on the first sizes gives radius 0.5 × 2 = 1 and height 2 × 2 = 4. Compounded
        // with the earlier 3 it would be 6 times, a radius of 3.
        Assert.Equal((1, 4, 2), (capsule.Radius, capsule.Height, capsule.Centre.Y));
        Assert.Equal((6, 2, 2), (sphere.Radius, sphere.Centre.Y, part.LocalPosition.Z));
    }
}
