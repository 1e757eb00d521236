namespace Game;

/// <summary>Shows on the ground where a skill is aimed.</summary>
public interface IAbilityIndicator
{
    /// <summary>In the world.</summary>
    Vector3 Position { get; }

    void OnStart();

    /// <param name="xzPosition">From its owner, over the ground.</param>
    void Update(Vector2 xzPosition);

    void Show();
    void Hide();
}

/// <summary>For a skill that is not aimed.</summary>
public sealed class EmptyIndicator : IAbilityIndicator
{
    public Vector3 Position => Vector3.Zero;

    public void OnStart() { }
    public void Update(Vector2 xzPosition) { }
    public void Show() { }
    public void Hide() { }
}
