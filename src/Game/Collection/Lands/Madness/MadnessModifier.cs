namespace Game;

/// <summary>One of the hardships that madness adds to a battle.</summary>
public enum MadnessModifier { Darkness = 0, Storm = 1, Kamikaze = 2, Nemesis = 3, Vertigo = 4, Snipers = 6, Wormageddon = 7 }

/// <summary>How a location's modifiers are spread over its waves.</summary>
public enum MadnessWaveMode
{
    Cumulative = 0, Iterative = 1, Instantaneous = 3,

    // Dormant.
    Singular = 2,
}
