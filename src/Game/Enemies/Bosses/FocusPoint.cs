namespace Game;

/// <summary>Marks the part of a boss that the camera aims at.</summary>
public sealed class FocusPoint : Script;
