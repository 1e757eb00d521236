using ActionKit;
using Content;

namespace Game.Tests;

/// <summary>The robots' guns, pointed by hand past an enemy who stands much nearer.</summary>
public sealed class PointedShotTests : DummyBattleTest
{
    public static TheoryData<RobotNameType> Robots => [.. RobotTemplates.All];

    [Theory]
    [MemberData(nameof(Robots))]
    public void Shots_go_where_the_player_points_and_without_a_hand_to_the_nearest(RobotNameType robot)
    {
        Enter(robot);
        Gun.Damage = 10;
        LetRobotFire(true);
        Health[] near = [Dummy(new(-2.5f, 0, 0)), Dummy(new(0, 0, -2.5f))], pointedAt = [Dummy(new(0, 0, 7))];

        Hands.State.RightStick = Vector2.UnitY;
        Play(0.5f);
        float atNear = near.Sum(dummy => dummy.Current), atFar = Lost(pointedAt, seconds: 3);
        Assert.True(atFar > 0);

        // Where nobody stands there is nobody to hit.
        Hands.State.RightStick = Vector2.UnitX;
        Play(2);
        Assert.Equal(atNear, near.Sum(dummy => dummy.Current));

        Hands.State.RightStick = Vector2.Zero;
        Play(0.5f);
        Assert.True(Lost(near, seconds: 3) > 0);
    }
}
