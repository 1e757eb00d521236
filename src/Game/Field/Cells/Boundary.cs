namespace Game;

/// <summary>A rectangle on the ground that includes its edges. Its y is the world's z.</summary>
public readonly record struct Boundary(float XMin, float YMin, float XMax, float YMax)
{
    public bool IsInside(float x, float y) => x >= XMin && x <= XMax && y >= YMin && y <= YMax;
}
