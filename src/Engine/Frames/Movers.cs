namespace Engine;

/// <summary>Is moved once a frame for as long as it has something to do, and costs nothing otherwise.</summary>
interface IMover
{
    /// <summary>Belongs to <see cref="Movers{T}"/>.</summary>
    bool IsListed { get; set; }

    bool IsBusy { get; }

    void Step();
}

/// <summary>The busy ones of a kind, in the order of joining. Who joins during a step is moved from the next one on.</summary>
sealed class Movers<T> where T : class, IMover
{
    readonly List<T> members = [];

    public IReadOnlyList<T> All => members;

    public void Join(T mover)
    {
        if (mover.IsListed) return;
        mover.IsListed = true;
        members.Add(mover);
    }

    public void Step()
    {
        for (int i = 0, count = members.Count; i < count; i++)
            if (members[i].IsBusy) Guard.Run(static mover => mover.Step(), members[i], context: members[i]);
        members.RemoveAll(static mover => !(mover.IsListed = mover.IsBusy));
    }

    public void Clear() => members.Clear();
}
