namespace Game;

/// <summary>An action whose records are the levels of its card.</summary>
public abstract class AbilityAction<T> : Levelled<T>, IAbilityAction
{
    public abstract void Perform();

    public int GetMaxLevel() => Modifications.Count;
}
