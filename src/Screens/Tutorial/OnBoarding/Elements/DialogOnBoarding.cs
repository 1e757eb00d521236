namespace Screens;

/// <summary>Says a few words in each of its lessons, and others when it is learnt. Those stay until its next lesson.</summary>
public sealed class DialogOnBoarding : Script, IOnBoardingElement
{
    public bool HideOnStart = true;
    public List<DialogOnBoardingData> DialogDataList = [];
    public Image Image = null!;
    public TranslatedText Text = null!;

    /// <summary>Plays with each remark.</summary>
    public FeedbackPlayer? Voice;

    public IReadOnlyList<string> OnBoardingStatesTargets => [.. DialogDataList.Select(data => data.Id)];

    public void Initialize(OnBoardingContext context)
    {
        if (HideOnStart) SetVisible(false);
    }

    public void EnterState(OnBoardingState state)
    {
        if (Find(state) is { } data) Say(data.EnterSprite, data.EnterText);
        SetVisible(true);
    }

    public void ExitState(OnBoardingState state)
    {
        if (Find(state) is { } data) Say(data.ExitSprite, data.ExitText);
    }

    DialogOnBoardingData? Find(OnBoardingState state) => DialogDataList.Find(data => data.Id == state.Name);

    void Say(AssetRef<Sprite> picture, string term)
    {
        if (Text.Term != term) Voice?.Play();
        (Image.Sprite, Text.Term) = (Assets.Load(picture), term);
    }

    void SetVisible(bool visible) => Object.Active = Image.Object.Active = Text.Object.Active = visible;
}

/// <param name="Id">The name of the lesson.</param>
/// <param name="EnterText">A term, as is the other.</param>
[Shared]
public sealed record DialogOnBoardingData(
    string Id, AssetRef<Sprite> EnterSprite, AssetRef<Sprite> ExitSprite, string EnterText, string ExitText);
