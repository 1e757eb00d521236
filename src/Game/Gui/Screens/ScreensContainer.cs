/*
 * Maps each screen type to a template reference, which GUIScreenManager looks up before it loads a
 * screen.
 */
namespace Game;

/// <summary>The template of each screen.</summary>
[Shared]
public sealed class ScreensContainer
{
    public Dictionary<ScreenType, AssetRef<Template>> Screens = [];

    public bool TryGetReference(ScreenType type, out AssetRef<Template> reference) => Screens.TryGetValue(type, out reference);
}
