namespace Game;

/// <summary>The developers' panel. Only its gift code opens it, and the game ships without one.</summary>
public sealed class CheatScreenPopup : GUIPopup;
