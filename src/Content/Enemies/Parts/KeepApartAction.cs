using ActionKit;
using Game;

namespace Content;

/// <summary>Leaves a body's width between the elements of a boss: in a clump none can be told from the others.</summary>
sealed class KeepApartAction : BrainAction
{
    /// <summary>Units a second, for each that it stands too near.</summary>
    const float Haste = 3;

    const float MostSpeed = 5;

    public override void Perform()
    {
        if (Brain.Character?.Controller is not { } body) return;
        var crew = Brain.Require<MultiBossEnemyElement>().Crew;
        for (int i = 0; i < crew.Count; i++)
        {
            if (crew[i].Object == Brain.Object) continue;
            body.LeaveBall(crew[i].Transform.Position, 3 * body.Radius,
                static depth => MathF.Min(Haste * depth, MostSpeed), Brain.TimeStep);
        }

        // Beyond the arena's fence nobody could hurt it.
        Brain.Transform.Position = Terrain.NearestOpen(Brain.Transform.Position, body.Radius);
    }
}
