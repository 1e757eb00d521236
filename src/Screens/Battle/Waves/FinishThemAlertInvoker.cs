namespace Screens;

/// <summary>Calls for the hunt when a wave's time is up and some of its enemies live. An arrow leads to each of the last of them.</summary>
public sealed class FinishThemAlertInvoker(EnemySpawnContext spawns, AlertView banner) : Script
{
    /// <summary>More would say nothing.</summary>
    const int MostArrows = 3;

    readonly List<PointedObject> sought = [];
    bool isHunt;

    protected override void OnActivated()
    {
        Listen(Begin, h => spawns.OnStageEnded += h, h => spawns.OnStageEnded -= h);
        Listen(End, h => spawns.OnStageChanged += h, h => spawns.OnStageChanged -= h);
        Listen(Seek, h => spawns.EntityCounter.OnCountChanged += h, h => spawns.EntityCounter.OnCountChanged -= h);
    }

    void Begin()
    {
        banner.Show(Texts.Translate("finish_them"), "sounds/hunt");
        isHunt = true;
        Seek();
    }

    void End()
    {
        isHunt = false;
        Seek();
    }

    void Seek()
    {
        var left = spawns.EntityCounter.AliveEntities;
        bool areFew = isHunt && left.Count <= MostArrows;
        for (int i = sought.Count - 1; i >= 0; i--)
        {
            var arrow = sought[i];
            if (areFew && IsAmong(left, arrow.Object)) continue;

            // Its enemy goes back to a pool, and comes again with another wave.
            Objects.Destroy(arrow);
            sought.RemoveAt(i);
        }

        if (!areFew) return;
        foreach (var enemy in left)
            if (enemy.Get<PointedObject>() is null) sought.Add(enemy.Object.Add(new PointedObject()));
    }

    // A closure would make garbage at every kill.
    static bool IsAmong(List<Health> enemies, SceneObject wanted)
    {
        foreach (var enemy in enemies)
            if (enemy.Object == wanted) return true;
        return false;
    }
}
