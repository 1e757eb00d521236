namespace Engine;

/// <summary>
/// Makes the button on its object answer: it sinks and springs back, lights up, sounds, and turns grey when it is off.
/// Disabled, it only lights up: the keys may rest on it, but a press does nothing.
/// </summary>
public sealed class ButtonLook : Script
{
    const float SinkSeconds = 0.04f, SpringSeconds = 0.4f, LightSeconds = 0.1f;

    /// <summary>The part that moves. It rests at anchored position zero.</summary>
    public UiRect? Face;

    /// <summary>How far it sinks, in canvas units.</summary>
    public float Depth = 8;

    /// <summary>Fades in under the pointer or the focus.</summary>
    public UiGroup? Highlight;

    public AssetRef<AudioClip> Sound;

    /// <summary>Off for a button that is switched off only to block it, such as the chosen tab.</summary>
    public bool GreysWhenOff = true;

    [Authored] readonly List<Image> greyed = [];
    [Authored] bool isGrey;
    Button? button;
    Tween? sinking, lighting;

    protected override void OnCreated()
    {
        button = Object.Require<Button>();
        button.Down.AddFixed(() => Sink(Depth, SinkSeconds, Ease.OutQuad));
        button.Up.AddFixed(() => Sink(0, SpringSeconds, Ease.OutElastic));
        button.Entered.AddFixed(() => Light(1));
        button.Exited.AddFixed(() => Light(0));
        button.Clicked.AddFixed(PlaySound);
    }

    // A copy, or one that was hidden by its own click, would otherwise appear half pressed.
    protected override void OnActivated()
    {
        sinking?.Kill();
        lighting?.Kill();
        Face?.AnchoredPosition = Vector2.Zero;
        Highlight?.Alpha = 0;
    }

    protected override void OnStarted() => OnLateFrame(0);

    protected override void OnLateFrame(float dt)
    {
        if (isGrey == (GreysWhenOff && !button!.Interactable)) return;

        isGrey = !isGrey;
        if (isGrey) greyed.AddRange(Object.AllInChildren<Image>(inactiveToo: true).Where(image => image.Material is null));
        foreach (var image in greyed) image.Material = isGrey ? ImageMaterial.Grey : null;
        if (!isGrey) greyed.Clear();
    }

    void Sink(float depth, float seconds, Ease ease)
    {
        if (!Enabled || Face is not { } face) return;
        sinking?.Kill();

        // Even the shortest click is seen to go all the way down.
        if (depth == 0) face.AnchoredPosition = new(0, -Depth);
        sinking = face.TweenAnchored(new(0, -depth), seconds).Eased(ease).Unscaled();
    }

    void Light(float alpha)
    {
        if (Highlight is not { } group) return;
        lighting?.Kill();
        lighting = group.TweenAlpha(alpha, LightSeconds).Unscaled();
    }

    void PlaySound()
    {
        if (!Enabled || !Sound.IsValid) return;
        Audio.Play(Sound);
        Haptics.Play(HapticPreset.Selection);
    }
}
