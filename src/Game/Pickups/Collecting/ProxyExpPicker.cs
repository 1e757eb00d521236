using ActionKit;

namespace Game;

/// <summary>While it is enabled, an ally picks up experience for the one it follows.</summary>
[Dormant]
public sealed class ProxyExpPicker : Component
{
    public SceneObject? Owner => InParents<Brain>()?.Target.Live()?.Object;
}
