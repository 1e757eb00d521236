/*
 * Shows a plate with a face and a line of text that accompanies the training lessons. Build makes
 * the object and fills the fields, and Initialize hides it until a lesson begins. EnterState and
 * ExitState look the lesson up in Remarks by name and pass the matching face and term to Say.
 */
using static Screens.TrainingIcons;

namespace Screens;

/// <summary>Says a few words in each of its lessons, and others when it is learnt. Those stay until its next lesson.</summary>
public sealed class DialogOnBoarding : Script, IOnBoardingElement
{
    const float FaceSize = 190;

    static readonly List<DialogOnBoardingData> Remarks =
    [
        new(TrainingPlace.Walk, Calm, Glad, "training.here", "training.closer"),
        new(TrainingPlace.Shoot, Startled, Calm, "training.shoot", "training.shoot"),
        new(TrainingPlace.Skill, Calm, Calm, "training.skill", "training.skill"),
        new(TrainingPlace.Company, Glad, Glad, "training.company", "training.company"),
        new(TrainingPlace.Leave, Calm, Startled, "training.leave", "training.farewell"),
    ];

    Image face = null!;
    TranslatedText text = null!;

    /// <summary>Plays with each remark.</summary>
    FeedbackPlayer voice = null!;

    /// <summary>
    /// Taken from Remarks, so a new row there also signs the dialog up for its lesson.
    /// </summary>
    public IReadOnlyList<string> OnBoardingStatesTargets => [.. Remarks.Select(data => data.Id)];

    public static SceneObject Build()
    {
        // Made first, because the builder calls below write into its fields.
        var dialog = new DialogOnBoarding();
        var text = Ui.Text("training.here", Theme.ButtonText).As(out dialog.text);
        var face = Ui.Icon(Calm, FaceSize).As(out dialog.face);
        var plate = Ui.Row(Theme.Gap, face, text).Padded(new Padding(Theme.Gap, Theme.Margin, 0, 0))
            .With(new Image { Sprite = Plates.Rounded(Theme.Radius), Colour = Theme.Ink.WithAlpha(0.72f), TakesTouches = false });
        // The box has no size, so the plate is centred on a point 120 below the top edge in a wide
        // layout and 300 below it otherwise.
        return Ui.Box("Remarks").Sized(0).ByShape((it, wide) => it.Pinned(Alignment.Top, y: wide ? -120 : -300))
            .Holding(plate.Pinned(Alignment.Centre)).With(dialog)
            .With(dialog.voice = new(new SoundFeedback("sounds/dummy-squeak"), new PunchFeedback(plate.Transform) { Amount = new(0.15f) }));
    }

    public void Initialize(OnBoardingContext context) => SetVisible(false);

    public void EnterState(OnBoardingState state)
    {
        // A lesson without a remark keeps the last face and words, but still shows the plate.
        if (Find(state) is { } data) Say(data.EnterSprite, data.EnterText);
        SetVisible(true);
    }

    public void ExitState(OnBoardingState state)
    {
        if (Find(state) is { } data) Say(data.ExitSprite, data.ExitText);
    }

    DialogOnBoardingData? Find(OnBoardingState state) => Remarks.Find(data => data.Id == state.Name);

    void Say(AssetRef<Sprite> picture, string term)
    {
        // Must be compared before the term is replaced. Shoot has training.shoot for both remarks,
        // so its end changes just the face, from Startled to Calm, without the voice; Leave goes
        // from training.leave to training.farewell and plays it.
        if (text.Term != term) voice.Play();
        picture.SetLoadedSprite(face, LifeToken);
        text.Term = term;
    }

    void SetVisible(bool visible) => Object.Active = face.Object.Active = text.Object.Active = visible;
}

/// <param name="Id">The name of the lesson.</param>
/// <param name="EnterText">A term, as is the other.</param>
public sealed record DialogOnBoardingData(
    string Id, AssetRef<Sprite> EnterSprite, AssetRef<Sprite> ExitSprite, string EnterText, string ExitText);
