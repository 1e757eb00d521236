using System.Collections;

namespace Screens;

/// <summary>Marks that something waits. They are looked up at a steady beat: time alone changes some, and no event tells of that.</summary>
public abstract class Badges : Script
{
    static readonly Wait Beat = Wait.RealSeconds(0.25f);

    public abstract void Refresh();

    protected override void OnActivated() => Run(KeepFresh());
    protected override void OnDeactivated() => StopAll();

    IEnumerator KeepFresh()
    {
        while (true)
        {
            Refresh();
            yield return Beat;
        }
    }
}
