namespace Engine;

/// <summary>What makes a figure easy to find in a crowd: a light line round its ink, and its shape through whatever covers it.</summary>
/// <param name="Sign">Of what has no ink on the figure, within its silhouette: by a cross, say, a medkit is known. None for a plain shape.</param>
public readonly record struct Halo(Colour Rim, Colour Silhouette, Colour? Sign = null);
