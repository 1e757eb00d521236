namespace Engine;

/// <summary>Keeps its label in the player's language, unless other code has written there since. Without a term it waits.</summary>
public sealed class TranslatedText : Script
{
    [Authored] string term = "", language = "", written = "";

    public string Term
    {
        get => term;
        set
        {
            term = value;
            if (Object is not null) Write();
        }
    }

    protected override void OnActivated() => FollowLanguage();
    protected override void OnLateFrame(float dt) => FollowLanguage();

    void FollowLanguage()
    {
        if (term.Length == 0 || language == Texts.Language) return;
        if (Object.Require<Label>().Text == written) Write();
        language = Texts.Language;
    }

    void Write()
    {
        language = Texts.Language;
        Object.Require<Label>().Text = written = Texts.Translate(term);
    }
}
