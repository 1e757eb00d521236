namespace Screens;

/// <summary>Chooses one language, and shows whether that is the one in use.</summary>
public sealed class LanguageButton : Script
{
    /// <summary>One of <see cref="LanguageNames.All"/>.</summary>
    public string Language = LanguageNames.English;

    public TwoStateActiveElement Look = null!;

    public void OnChangeLanguageButtonPressed()
    {
        Texts.SetLanguage(Language);
        ServiceLocator.GetManager<ApplicationManager>().OnLanguageChanged();
    }

    protected override void OnActivated()
    {
        LocalizationItemManager.OnLanguageChanged += Show;
        Show();
    }

    protected override void OnDeactivated() => LocalizationItemManager.OnLanguageChanged -= Show;

    void Show() => Look.SetActive(Texts.Language == Language);
}
