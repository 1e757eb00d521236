/*
 * Stands in the scene as its battle ground, though only the height and the container of elements
 * have real values. OnBoardingLocationFacade hands the same object to those who ask a
 * LocationFacade for its ground.
 */
namespace Screens;

/// <summary>The training ground. Nothing is spawned there by a timeline, so it knows neither cells nor an arena.</summary>
public sealed class OnBoardingLocation(OnBoardElementsContainer elements) : Component, IBattleGround
{
    public OnBoardElementsContainer ElementsContainer => elements;

    public float GroundHeight => 0;
    /// <summary>
    /// The null! only quiets the compiler: whoever reads these three gets null, while the methods
    /// below throw.
    /// </summary>
    public IPointSelector EnemyPointSelector => null!;
    public IPointSelector BossPointSelector => null!;
    public ILocationPositions LocationPositions => null!;

    public Vector3 GetAnchoredPosition(Vector3 position) => throw new NotSupportedException();
    public bool IsInsideLocation(Cell cell) => throw new NotSupportedException();
    public void SetBossBorder(Boundary arena) => throw new NotSupportedException();
    public void RemoveBossBorder() => throw new NotSupportedException();
}

public sealed class OnBoardingLocationFacade(OnBoardingLocation ground) : LocationFacade
{
    public override IBattleGround GetGround() => ground;
}
