namespace Game;

/// <summary>Is called by the <see cref="UpdateService"/> once a frame, with scaled seconds.</summary>
public interface IUpdatable
{
    void CustomUpdate(float deltaTime);
}

/// <summary>Is called by the <see cref="UpdateService"/> at each fixed step.</summary>
public interface IFixedUpdatable
{
    void CustomFixedUpdate(float fixedDeltaTime);
}

/// <summary>Is called by the <see cref="UpdateService"/> after everything has moved, with scaled seconds.</summary>
[Dormant]
public interface ILateUpdatable
{
    void CustomLateUpdate(float deltaTime);
}
