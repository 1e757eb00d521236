namespace Game;

/// <summary>Reads off the timeline where an escort stands: on a leg, at the stop behind it, or waiting for the next.</summary>
public sealed class CargoSchedule(EnemySpawnContext context)
{
    readonly List<CargoElement> points = [.. context.AllSpawnElements.OfType<CargoElement>()];

    /// <summary>False until the robot has joined the cargo for the first time.</summary>
    public bool HasSetOff => Last >= 0;

    public bool IsMoving => HasSetOff && !points[Last].IsStop;

    /// <summary>No stop comes after the one to which the present leg leads.</summary>
    public bool IsLastStop => context.CurrentStageIndex + 1 >= points.Count(point => point.IsStop);

    /// <summary>From 0 to 1 of the leg or of the stop. While the cargo waits it stays at 1.</summary>
    public float Progress => HasSetOff
        ? Maths.InverseLerp(points[Last].StartTime, LegEnd, context.ElapsedTime)
        : 0;

    float LegEnd => Last + 1 < points.Count ? points[Last + 1].StartTime : context.EndTime;
    int Last => points.FindLastIndex(static point => point.IsEntered);
}
