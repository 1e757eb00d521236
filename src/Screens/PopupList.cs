namespace Screens;

/// <summary>The popups of one area: a builder under each type, or under the address of a popup that has no type.</summary>
sealed class PopupList
{
    public List<(PopupType Type, string Address, Func<SceneObject> Build)> Entries { get; } = [];

    public Func<SceneObject> this[PopupType type] { set => Entries.Add((type, $"popups/{type}", value)); }

    public Func<SceneObject> this[string address] { set => Entries.Add((PopupType.None, address, value)); }
}
