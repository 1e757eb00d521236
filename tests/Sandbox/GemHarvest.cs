using Game;

namespace Sandbox;

/// <summary>Lets the dead drop gems, draws the near ones to the robot and counts them into levels.</summary>
public sealed class GemHarvest : Script, IBusListener<PickEvent>
{
    const float MagnetRadius = 3.5f;
    /// <summary>Gems for the first level, and how many more each next one takes.</summary>
    const int FirstLevel = 5, Steeper = 7;
    /// <summary>Seconds after which a gem that nobody fetched is gone.</summary>
    const float Lifetime = 30;

    public Slider Experience = null!;

    readonly Template gem = new(() => PickupBody.Crystal(new PickableItem()));
    readonly Collider[] near = new Collider[32];
    int gems;

    public int Level { get; private set; }
    public Signal LevelledUp { get; } = new();

    int Needed => FirstLevel + Steeper * Level;

    public void OnBusEvent(PickEvent e)
    {
        if (++gems >= Needed)
        {
            (gems, Level) = (0, Level + 1);
            LevelledUp.Raise();
        }
        Experience.Value = (float)gems / Needed;
    }

    protected override void OnStarted()
    {
        LevelBus.Add(this);
        Require<Arena>().Killed.Add(Drop);
    }

    protected override void OnFrame(float dt)
    {
        if (LevelManager.Player is not { IsDead: false } robot) return;
        foreach (var found in near.AsSpan(0, Physics.InSphere(robot.Transform.Position, MagnetRadius, GameLayers.Pickups, near)))
        {
            var flight = found.Require<FollowTarget>();
            flight.Target = robot.Transform;
            flight.StartFollowing();
        }
    }

    void Drop(Character dead)
    {
        var dropped = Require<Arena>().Place(gem, dead.Transform.Position).Require<PooledObject>();
        dropped.Lifetime = Lifetime;
        dropped.NotifySpawnComplete();
    }
}
