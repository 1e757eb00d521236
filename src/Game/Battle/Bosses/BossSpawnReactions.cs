using ActionKit;

namespace Game;

/// <summary>Lets go of the sticks when a boss enters, so that the robot does not run on behind his curtain.</summary>
public sealed class InputResetterOnBossSpawn : Script, IBusListener<BossArrived>
{
    public TouchJoystick? MoveJoystick, ShootJoystick, AbilityJoystick;

    public void OnBusEvent(BossArrived e)
    {
        foreach (var stick in new[] { MoveJoystick, ShootJoystick, AbilityJoystick })
        {
            stick.Live()?.BlockDrag();
            stick.Live()?.TakeAway();
        }
    }

    protected override void OnStarted() => LevelBus.Add(this);
    protected override void OnDestroyed() => LevelBus.Remove(this);
}

/// <summary>Saves the battle when a boss enters, so that nobody has to fight through the last wave twice.</summary>
public sealed class BossSpawnLevelSaver : Script, IBusListener<BossArrived>
{
    public LevelSaver LevelSaver = null!;

    public void OnBusEvent(BossArrived e) => LevelSaver.Save();

    // After all who prepare the fight.
    protected override void OnStarted() => LevelBus.Add(this);
    protected override void OnDestroyed() => LevelBus.Remove(this);
}
