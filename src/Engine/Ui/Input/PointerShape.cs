namespace Engine;

/// <summary>What the desktop's pointer should look like: a hand over what can be pressed, a beam over what can be typed in.</summary>
public enum PointerShape { Arrow, Hand, Beam }
