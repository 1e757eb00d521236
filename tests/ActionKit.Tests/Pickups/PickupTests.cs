/*
 * Checks that a coin flies to the robot, is picked by the right character and is picked once per
 * life. FollowTarget moves the coin, contact with the robot leads PickableItem to ask
 * CheckIfPickable, and Pick then counts. The nested Coin adds a switch to that check, so a test
 * can refuse a pick while contact lasts.
 */
namespace ActionKit.Tests;

public class PickupTests : EngineTest
{
    readonly Character robot;
    readonly FollowTarget flight = new() { Offset = Vector3.Up };
    readonly Coin coin = new();

    public PickupTests()
    {
        robot = Cast.Spawn(() => Cast.Player());
        Objects.Build(() => Objects.New("Coin").At(9, 0, 0)
            .With(new SphereCollider { Radius = 0.2f, IsTrigger = true }).With(flight).With(coin));
    }

    [Theory]
    [InlineData(0, 1 / 144f)]
    [InlineData(0, 1 / 4f)]
    [InlineData(25, 1 / 30f)]
    public void It_catches_up_with_the_robot_and_is_picked_once_in_each_life(float robotSpeed, float frameTime)
    {
        var legs = robot.Require<MovementAbility>();
        (legs.WalkSpeed, legs.Direction) = (robotSpeed, -Vector3.Right);
        for (int life = 1; life <= 2; life++)
        {
            flight.Position = robot.Transform.Position + new Vector3(9, 0, 0);
            // A pick deactivates the coin, so each life has to switch it on again.
            coin.Object.Active = true;
            flight.Target = robot.Transform;
            flight.StartFollowing();
            Play(4, frameTime);
            Assert.Equal((life, false), (coin.Picks, coin.Object.Active));
        }
    }

    [Fact]
    public void Enemies_and_the_dead_leave_it_and_it_waits_until_it_is_of_use()
    {
        Cast.Spawn(() => Cast.Enemy(), 9);
        Step(3);
        robot.Health!.Kill();
        coin.CollidingObject = robot.Object;
        // Called directly, this leaves contact out and shows that a dead picker is refused by the
        // check itself.
        coin.PickItem();
        robot.Health.Revive();
        (coin.IsOfUse, flight.Position) = (false, Vector3.Up);
        Step(3);
        Assert.Equal(0, coin.Picks);

        using var picks = new Ear<PickEvent>();
        coin.IsOfUse = true;
        // The robot has not left the coin, so the pick has to come from staying in contact rather
        // than entering.
        Step(2);
        Assert.Equal([new(coin, robot.Object)], picks.Heard);
    }

    [Fact]
    public void A_vanished_target_stops_the_flight()
    {
        flight.Target = robot.Transform;
        flight.StartFollowing();
        Objects.Destroy(robot.Object);
        Step(2);
        Assert.False(flight.IsFollowing);
    }

    sealed class Coin : PickableItem
    {
        public bool IsOfUse = true;
        public int Picks;

        public override bool CheckIfPickable() => base.CheckIfPickable() && IsOfUse;
        protected override void Pick(SceneObject picker) => Picks++;
    }
}
