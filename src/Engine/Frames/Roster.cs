using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The scripts of one phase, by order and then by age. Who joins during the phase is called from the next one on.</summary>
sealed class Roster(Callbacks phase)
{
    readonly List<Script> members = [], joining = [];

    public Callbacks Phase => phase;

    public void Join(Script script)
    {
        if ((script.Overridden & ~script.Listed & phase) == 0) return;
        script.Listed |= phase;
        joining.Add(script);
    }

    public void Run(float dt)
    {
        MergeJoining();
        DropStopped();
        foreach (var script in CollectionsMarshal.AsSpan(members))
            if (script.IsRunning) script.Step(phase, dt);
    }

    public void Clear()
    {
        members.Clear();
        joining.Clear();
    }

    static int Compare(Script a, Script b) => a.SortKey != b.SortKey ? a.SortKey.CompareTo(b.SortKey) : a.Serial.CompareTo(b.Serial);

    // From the back, so that both sorted lists merge in place; those between two newcomers move as one block.
    void MergeJoining()
    {
        if (joining.Count == 0) return;
        joining.Sort(Compare);
        int unmoved = members.Count;
        members.AddRange(joining);

        var all = CollectionsMarshal.AsSpan(members);
        for (int fresh = joining.Count - 1; fresh >= 0; fresh--)
        {
            int place = unmoved;
            for (int first = 0; first < place;)
            {
                int middle = (first + place) / 2;
                if (Compare(all[middle], joining[fresh]) > 0) place = middle;
                else first = middle + 1;
            }
            all[place..unmoved].CopyTo(all[(place + fresh + 1)..]);
            (all[place + fresh], unmoved) = (joining[fresh], place);
        }
        joining.Clear();
    }

    void DropStopped()
    {
        var all = CollectionsMarshal.AsSpan(members);
        int kept = 0;
        for (int i = 0; i < all.Length; i++)
        {
            if (!all[i].IsRunning) all[i].Listed &= ~phase;
            else if (kept++ != i) all[kept - 1] = all[i];
        }
        members.RemoveRange(kept, all.Length - kept);
    }
}
