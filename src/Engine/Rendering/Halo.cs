namespace Engine;

/// <summary>What makes a figure easy to find in a crowd: a light line round its ink, and its shape through whatever covers it.</summary>
public readonly record struct Halo(Colour Rim, Colour Silhouette);
