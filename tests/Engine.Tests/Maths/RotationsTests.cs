/*
 * Checks the conventions of rotations and the answers for degenerate input. Fixed cases pin the
 * direction and order of turns; random samples from CsCheck then test that angles, looking and
 * turning agree with each other. Rotations are compared by where they take vectors, since
 * different angles can mean the same rotation.
 */
using CsCheck;

namespace Engine.Tests;

public class RotationsTests
{
    /// <summary>
    /// Random angles seldom hit quarter turns, where a pitch of 90 makes yaw and roll coincide, so
    /// those are mixed in on purpose.
    /// </summary>
    static readonly Gen<float> angle = Gen.OneOf(Gen.Float[-720, 720], Gen.Int[-8, 8].Select(quarter => quarter * 90f));
    static readonly Gen<Vector3> direction =
        Gen.Select(angle, angle, (pitch, yaw) => Quaternion.FromEuler(pitch, yaw, 0) * Vector3.Forward);

    [Theory]
    [InlineData(0, 90, 0, 1, 0, 0, 0, 1, 0)]
    [InlineData(90, 0, 0, 0, -1, 0, 0, 0, 1)]
    [InlineData(0, 0, 90, 0, 0, 1, -1, 0, 0)]
    [InlineData(90, 90, 90, 0, -1, 0, 0, 0, 1)]
    public void Angles_turn_left_handed_about_z_then_x_then_y(int x, int y, int z, int fx, int fy, int fz, int ux, int uy, int uz)
    {
        var rotation = Quaternion.FromEuler(x, y, z);

        Assert.True(Near(new(fx, fy, fz), rotation * Vector3.Forward));
        Assert.True(Near(new(ux, uy, uz), rotation * Vector3.Up));
    }

    /// <summary>
    /// The angles read back may differ from those put in, 450 becoming 90 for instance, so the
    /// images of forward and up are compared, which together fix a rotation.
    /// </summary>
    [Fact]
    public void Angles_read_back_within_one_turn_and_mean_the_same_rotation() => Gen.Select(angle, angle, angle).Sample((x, y, z) =>
    {
        var rotation = Quaternion.FromEuler(x, y, z);
        var (read, again) = (rotation.Euler, Quaternion.FromEuler(rotation.Euler));
        return Vector3.GreaterThanOrEqualAll(read, Vector3.Zero) && Vector3.LessThanAll(read, new Vector3(360))
            && Near(rotation * Vector3.Forward, again * Vector3.Forward) && Near(rotation * Vector3.Up, again * Vector3.Up);
    }, iter: 5000);

    /// <summary>
    /// The factor 3 shows that the length of a direction does not matter.
    /// </summary>
    [Fact]
    public void Any_direction_can_be_looked_at_and_turned_onto_any_other() => Gen.Select(direction, direction).Sample((from, to) =>
        Near(to, Quaternion.LookRotation(to * 3) * Vector3.Forward) && Near(to, Quaternion.FromTo(from, to) * from), iter: 5000);

    [Fact]
    public void What_has_no_direction_or_no_whole_number_has_a_fixed_answer()
    {
        Assert.Equal(Quaternion.Identity, Quaternion.LookRotation(Vector3.Zero));
        Assert.Equal(Vector3.Zero, new Vector3(1e-6f).Normalized);
        Assert.Equal(0, Vector3.Angle(Vector3.Zero, Vector3.Up));
        Assert.Equal(0, Maths.PingPong(3, 0));
        // Infinity, NaN and 3e9, which is beyond int.MaxValue, share one answer.
        Assert.All([float.PositiveInfinity, float.NaN, 3e9f], value => Assert.Equal(int.MinValue, Maths.ToInt(value)));
    }

    static bool Near(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < 0.01f;
}
