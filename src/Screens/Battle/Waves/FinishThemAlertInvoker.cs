namespace Screens;

/// <summary>
/// Calls for the hunt when a wave's time is up and some of its enemies live. An arrow leads to each of the last of them, and to the nearest
/// of more while none is in sight.
/// </summary>
public sealed class FinishThemAlertInvoker(EnemySpawnContext spawns, AlertView banner) : Script
{
    /// <summary>More would say nothing.</summary>
    const int MostArrows = 3;

    readonly List<PointedObject> arrows = [];
    readonly List<Health> wanted = [];
    bool isHunt;

    protected override void OnActivated()
    {
        Listen(spawns.OnStageEnded, Begin);
        Listen(spawns.OnStageChanged, End);
    }

    protected override void OnFrame(float dt)
    {
        if (isHunt) Seek();
    }

    void Begin()
    {
        banner.Show(Texts.Translate("finish_them"), "sounds/hunt");
        isHunt = true;
    }

    void End()
    {
        isHunt = false;
        Point();
    }

    void Seek()
    {
        var left = spawns.EntityCounter.AliveEntities;
        if (left.Count <= MostArrows) wanted.AddRange(left);
        else if (!left.Exists(static enemy => SpawnSearch.IsInView(enemy.Transform.Position)))
        {
            // It stays with whom it has shown: two who are as near would pull it to and fro.
            wanted.Add(left.Find(static enemy => enemy.Get<PointedObject>() is not null) ?? left.MinBy(DistanceToRobot)!);
        }
        Point();
    }

    static float DistanceToRobot(Health enemy) => Vector3.Distance(enemy.Transform.Position, LevelManager.Player!.Transform.Position);

    /// <summary>Leaves arrows to the wanted alone.</summary>
    void Point()
    {
        for (int i = arrows.Count - 1; i >= 0; i--)
        {
            if (wanted.Remove(arrows[i].Require<Health>())) continue;

            // Its enemy goes back to a pool, and comes again with another wave.
            Objects.Destroy(arrows[i]);
            arrows.RemoveAt(i);
        }
        foreach (var enemy in wanted) arrows.Add(enemy.Object.Add(new PointedObject()));
        wanted.Clear();
    }
}
