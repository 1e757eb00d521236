namespace ActionKit;

/// <summary>A component on or below a <see cref="Health"/> that is told of death and revival before anybody else hears of them.</summary>
public interface ILifeListener
{
    void OnDeath();

    /// <summary>At every <see cref="Health.Revive"/>, also of the living and the inactive; not when a pooled object is activated.</summary>
    void OnRevive();
}
