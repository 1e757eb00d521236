namespace Screens;

/// <summary>Something that happens when its text is typed into the settings.</summary>
public interface ICode
{
    /// <summary>The text, in upper case.</summary>
    string GetId();

    /// <summary>Whether the code was accepted.</summary>
    bool TryRedeem();
}

/// <summary>Opens the cheat panel, as often as it is typed.</summary>
sealed class CheatPanelCode(string id) : ICode
{
    public string GetId() => id;

    public bool TryRedeem()
    {
        GUIManager.ShowPopupOnce(PopupType.CheatScreenPopup);
        return true;
    }
}
