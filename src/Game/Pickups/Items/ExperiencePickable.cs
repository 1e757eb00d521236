using ActionKit;

namespace Game;

/// <summary>An item that raises the robot's level, and that an ally may pick for it.</summary>
public abstract class LevellingPickable : PickableItem
{
    protected abstract void Give(LeveledCharacter robot);

    protected sealed override void Pick(SceneObject picker)
    {
        if (picker.Get<Character>() is not null && picker.Get<LeveledCharacter>() is { } robot) Give(robot);
    }

    protected override void OnTouchBegin(Collider other)
    {
        CollidingObject = other.Get<ProxyExpPicker>() is { Enabled: true, Owner: { } owner } ? owner : other.Object;
        PickItem();
    }
}

/// <summary>Experience.</summary>
public sealed class ExperiencePickable : LevellingPickable
{
    public int XPAmount;

    /// <summary>A fraction of a point is dropped.</summary>
    protected override void Give(LeveledCharacter robot) =>
        robot.AddXP((int)(XPAmount * TalentsExtensions.GetExperienceMultiplier()));
}
