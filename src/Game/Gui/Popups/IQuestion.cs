namespace Game;

/// <summary>The popup that asks before something is done which cannot be undone.</summary>
public interface IQuestion : IFilledByOpener
{
    /// <param name="messageKey">The term of the question.</param>
    /// <param name="descriptionText">Shown as it is; may be empty.</param>
    /// <param name="isHarmless">The description only says what is got, not what is lost.</param>
    void Initialize(string messageKey, string? descriptionText, Action? onYesAction, Action? onNoAction, bool isHarmless = false);
}
