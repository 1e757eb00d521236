namespace Game;

/// <summary>Covers the game while a scene loads, and says so when one cannot be loaded.</summary>
public sealed class LoadingScreen : Script
{
    public LoadingScreenSlider Slider = null!;

    /// <summary>One of them shows: the title at the start, afterwards where the way leads.</summary>
    public SceneObject TitleRoot = null!, LandRoot = null!, GarageRoot = null!, ResultRoot = null!;

    public Image LandPicture = null!;
    public TranslatedText LandName = null!, LandDescription = null!;

    /// <summary>Takes the bar's place after a failure.</summary>
    public SceneObject ErrorRoot = null!;

    public Label ErrorText = null!;

    /// <summary>What the player can do about it.</summary>
    public Label AdviceText = null!;

    bool isLingering;

    /// <summary>What stopped the loading for good, if anything has.</summary>
    public string? Error { get; private set; }

    public void Show(int tasks)
    {
        (Object.Active, isLingering) = (true, false);
        Slider.ResetSlider(tasks);
    }

    /// <param name="land">None for a location that is not on the map; the title stands in for it.</param>
    public void HeadFor(Land? land)
    {
        Present(land is null ? TitleRoot : LandRoot);
        if (land?.LandVisual is not { } look) return;

        // At once: what loads behind it may hold up the next frames.
        LandPicture.Sprite = Assets.Load(look.LandImageReference);
        (LandName.Term, LandDescription.Term) = (look.NameOfLandText, look.DescriptionOfLandText);
    }

    public void HeadFor(GameState state) => Present(state == GameState.Result ? ResultRoot : GarageRoot);

    public void Hide() => Object.Active = false;

    /// <summary>Stays for the few frames in which a screen is loaded and filled, so that the bare scene never shows.</summary>
    public async Task Linger()
    {
        const int Frames = 2;
        Object.Active = isLingering = true;
        for (int i = 0; i < Frames; i++) await Tasks.NextFrame();
        if (isLingering && Error is null) Hide();
    }

    public void ShowError(Exception error)
    {
        Error = error.Message.ReplaceLineEndings(" ");
        (ErrorText.Text, AdviceText.Text) = error is UnreadableSaveException save
            ? (Texts.Format("ui.loading.saveUnreadable", save.ModelName), Texts.Format("ui.loading.saveAdvice", PathHelper.ModelsFolder))
            : (Error, Texts.Translate("ui.loading.advice"));
        Object.Active = true;
        Slider.Object.Active = false;
        ErrorRoot.Active = true;
    }

    void Present(SceneObject root)
    {
        foreach (var way in new[] { TitleRoot, LandRoot, GarageRoot, ResultRoot }) way.Active = way == root;
    }
}
