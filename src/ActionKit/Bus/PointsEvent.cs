/*
 * Describes a change of points, with Add unless Set is passed.
 */
namespace ActionKit;

/// <summary>Points were won.</summary>
public readonly record struct PointsEvent(int Points, PointsMethod Method = PointsMethod.Add);

/// <summary>
/// Add is zero, so default(PointsEvent) carries it too.
/// </summary>
public enum PointsMethod { Add, Set }
