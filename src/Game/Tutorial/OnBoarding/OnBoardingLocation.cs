/*
 * Presents the training ground as an ILocation: the facade hands out its Location, whose authored
 * properties supply the ground height, point selectors and positions, while the members for
 * anchoring, cells and the boss border throw.
 */
namespace Game;

/// <summary>The training ground. Nothing is spawned there by a timeline, so it knows neither cells nor an arena.</summary>
public sealed class OnBoardingLocation : Component, ILocation
{
    public OnBoardElementsContainer ElementsContainer = null!;

    [field: Authored] public float GroundHeight { get; set; }
    [field: Authored] public IPointSelector EnemyPointSelector { get; set; } = null!;
    [field: Authored] public IPointSelector BossPointSelector { get; set; } = null!;
    [field: Authored] public ILocationPositions LocationPositions { get; set; } = null!;

    public Vector3 GetAnchoredPosition(Vector3 position) => throw new NotSupportedException();
    public bool IsInsideLocation(Cell cell) => throw new NotSupportedException();
    public void SetBossBorder(Boundary arena) => throw new NotSupportedException();
    /// <summary>
    /// Throws even though no border can have been set, so shared clean-up code must not call it
    /// here unconditionally.
    /// </summary>
    public void RemoveBossBorder() => throw new NotSupportedException();
}

public sealed class OnBoardingLocationFacade : LocationFacade
{
    public OnBoardingLocation Location = null!;

    public override ILocation GetLocation() => Location;
}
