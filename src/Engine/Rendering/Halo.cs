namespace Engine;

/// <summary>What makes a figure easy to find in a crowd: a light line round its ink, and that nothing hides it.</summary>
/// <param name="Silhouette">Its shape through whatever covers it. Clear for its rim alone; none for a figure that is
/// drawn before all else, shaded as ever.</param>
/// <param name="Sign">Of what has no ink on the figure, within its silhouette: by its plates, say, a robot is known. None for a
/// plain shape.</param>
/// <param name="Over">What it covers besides all that has no halo.</param>
/// <param name="ThroughParticles">How much of it is seen through fire and smoke, from 0 to 1.</param>
/// <param name="Width">A share of the usual width of a rim.</param>
public readonly record struct Halo(
    Colour Rim, Colour? Silhouette = null, Colour? Sign = null, Precedence Over = Precedence.Things, float ThroughParticles = 0.6f,
    float Width = 1);

/// <summary>Each covers also what those before it do.</summary>
public enum Precedence { Things, Figures, Blasts }
