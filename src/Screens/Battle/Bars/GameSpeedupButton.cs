namespace Screens;

/// <summary>
/// Switches the battle between its normal pace and a faster one. A player who has not taken that yet is offered it instead.
/// </summary>
public sealed class GameSpeedupButton : Script
{
    internal const float Fast = 1.5f;

    internal Label MultiplierText = null!;
    GameplayStatesManager states = null!;

    /// <summary>On at the faster pace.</summary>
    TwoStateSpriteImage look = null!;

    bool applied;

    /// <summary>Beside the way to pause, or under it in a tall window.</summary>
    public static SceneObject Build(GameplayStatesManager states)
    {
        const float Side = TopBar.Tile, Radius = Side * 0.28f, Middle = TopBar.Middle;
        var pace = new GameSpeedupButton { states = states };
        var button = Ui.Button(Theme.Slate, Radius,
            Ui.Label(CountConverter.Times(1), Theme.BodyText).Stretched(4, 4, 0, 4).As(out pace.MultiplierText))
            .Named("Pace").Sized(Side, Side + Theme.Lift).ByShape((it, wide) => it.Pinned(
                Alignment.TopRight, -Middle - (wide ? Side + Theme.Gap / 2 : 0), wide ? -TopBar.OnlyLine : -Middle - Side - Theme.Gap));
        pace.look = button.Add(new TwoStateSpriteImage
        {
            Image = button.Find("Face")!.Require<Image>(),
            ActiveSprite = Plates.Face(Theme.Yellow, Radius),
            InactiveSprite = Plates.Face(Theme.Slate, Radius),
        });
        return button.With(new ButtonKeys { Keys = [Key.F, Key.PadBack] }).With(pace).Calls<GameSpeedupButton>(it => it.OnClick());
    }

    protected override void OnActivated() => Listen(LocalizationItemManager.OnLanguageChanged, ShowPace);

    internal void OnClick()
    {
        if (OffersManager.Shop.HasGameSpeedup)
        {
            applied = !applied;
            SetGameplaySpeed(applied ? Fast : 1);
        }
        else if (states.GetPopupsCountByType(GameplayStatesType.PopupPause) <= 0)
        {
            states.RequestShowGUIPopup(ShowOffer, GameplayStatesType.PopupPause);
        }
    }

    void SetGameplaySpeed(float speed)
    {
        Prefer(speed);
        TimeManager.Instance?.SetTimeScale(speed);
    }

    void Prefer(float speed)
    {
        ShowPace();
        look.SetState(speed > 1);
        TimeManager.Instance?.NormalTimeScale = speed;
    }

    void ShowPace() => MultiplierText.Text = CountConverter.Times(applied ? Fast : 1);

    async Task<GUIPopup?> ShowOffer()
    {
        var popup = await GUIManager.ShowPopup(PopupType.GameplaySpeedupPopup);
        if (popup is null) return null;
        SoundManager.Instance?.Mute(SoundTrack.Effects);
        popup.OnHide.Add(_ =>
        {
            SoundManager.Instance?.Unmute(SoundTrack.Effects);

            // Whoever wanted to be faster should not have to say so twice. The battle goes on once it is no longer held.
            if (applied || !OffersManager.Shop.HasGameSpeedup) return;
            applied = true;
            Prefer(Fast);
            if (TimeManager.Instance is { CurrentTimeScale: > 0 } time) time.SetTimeScale(Fast);
        });
        return popup;
    }
}
