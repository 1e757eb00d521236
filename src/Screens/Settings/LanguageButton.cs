namespace Screens;

/// <summary>Chooses one language, and shows whether that is the one in use.</summary>
public sealed class LanguageButton : Script
{
    const float Width = 372;

    /// <summary>Each in its own words, so that it is found by whoever cannot read the present one.</summary>
    static readonly Dictionary<string, string> Titles = new() { ["Russian"] = "Русский" };

    /// <summary>One of <see cref="LanguageNames.All"/>.</summary>
    internal string Language = LanguageNames.English;

    TwoStateActiveElement look = null!;

    /// <summary>A row of them, one for each language.</summary>
    internal static SceneObject All() => Ui.Row(Texts.Languages.Select(Build));

    protected override void OnActivated()
    {
        Listen(LocalizationItemManager.OnLanguageChanged, Show);
        Show();
    }

    void OnChangeLanguageButtonPressed()
    {
        Texts.SetLanguage(Language);
        ServiceLocator.GetManager<ApplicationManager>().OnLanguageChanged();
    }

    void Show() => look.SetActive(Texts.Language == Language);

    static SceneObject Build(string language)
    {
        var chosen = Ui.Image(Plates.Face(Theme.Green, Theme.Radius)).Stretched();
        var title = Ui.Label(Titles.GetValueOrDefault(language, language)).Stretched(Theme.Gap, Theme.Gap, 0, Theme.Border);
        return Ui.Button(Theme.Slate, Theme.Radius, chosen, title).Named(language).Sized(Width, SettingsPopup.RowHeight).Costing()
            .With(new TwoStateActiveElement { Active = chosen }).As(out TwoStateActiveElement look)
            .With(new LanguageButton { Language = language, look = look })
            .Calls<LanguageButton>(it => it.OnChangeLanguageButtonPressed());
    }
}
