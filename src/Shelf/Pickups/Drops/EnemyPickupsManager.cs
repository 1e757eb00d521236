using System.Collections;
using ActionKit;

namespace Game;

/// <summary>A plainer drop than that by tables: each death throws a handful of one kind of object around.</summary>
public sealed class EnemyPickupsManager : Script, IBusListener<LifeEvent>
{
    /// <summary>Degrees between which the first object's direction is drawn.</summary>
    const float LeastTurn = 30, MostTurn = 180, FullTurn = 360;

    public LayerSet TargetLayerMask;
    public Vector3 SpawnOffset;
    public List<PickUpItem> Pickups = [];

    public void OnBusEvent(LifeEvent e)
    {
        if (e.Kind != LifeEventKind.Death || !TargetLayerMask.Has(e.Health.Object.Layer) || Pickups.Count == 0) return;

        var kind = Rand.Pick(Pickups);
        float firstTurn = Rand.Range(LeastTurn, MostTurn);
        for (int i = 0; i < kind.SpawnAmount && kind.ObjectPooler.Take() is { } item; i++)
        {
            item.Active = true;
            item.Transform.Position = e.Health.Transform.Position + SpawnOffset;
            var turn = Quaternion.FromYaw(firstTurn + FullTurn / kind.SpawnAmount * i);
            Run(Scatter(item.Transform, kind, Quaternion.LookRotation(turn * item.Transform.Forward)));
        }
    }

    protected override void OnActivated() => this.ListenToBus();

    static IEnumerator Scatter(Transform item, PickUpItem kind, Quaternion heading)
    {
        var start = item.Position;
        for (float t = kind.CurveY.FirstTime; t < kind.CurveY.LastTime; t += Clock.Delta)
        {
            Vector3 offset = new(kind.CurveX.Evaluate(t), kind.CurveY.Evaluate(t), kind.CurveZ.Evaluate(t));
            item.Position = start + heading * offset;
            yield return Wait.EndOfFrame;
        }
    }
}

/// <summary>One kind of object with the path on which it is thrown: to the side, up and forwards, by seconds.</summary>
public sealed record PickUpItem(string Name, ObjectPool ObjectPooler, int SpawnAmount, Curve CurveX, Curve CurveY, Curve CurveZ);
