namespace ActionKit;

/// <summary>Points were won.</summary>
public readonly record struct PointsEvent(int Points);
