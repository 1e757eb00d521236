namespace Game;

/// <summary>Two values that can be changed through any reference to them; unlike a tuple it equals only itself.</summary>
public sealed class Pair<T1, T2>(T1 first, T2 second)
{
    public T1 First = first;
    public T2 Second = second;
}
