using ActionKit;

namespace Game;

/// <summary>Marks what can be shot of a boss beside the boss's own object: one of several bodies, or a device that it sets down.</summary>
public class BossPart : Component;
