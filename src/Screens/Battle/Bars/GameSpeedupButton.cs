namespace Screens;

/// <summary>Switches the battle between its normal pace and a faster one. A player who has not taken that yet is offered it instead.</summary>
public sealed class GameSpeedupButton : Component
{
    const float Fast = 1.5f;

    public GameplayStatesManager GameplayStatesManager = null!;
    public Label MultiplierText = null!;
    /// <summary>On at the faster pace.</summary>
    public TwoStateImage? Look;

    bool applied;

    public void OnClick()
    {
        if (PlayerProfile.GetModelController<ShopModelController>().HasGameSpeedup)
        {
            applied = !applied;
            SetGameplaySpeed(applied ? Fast : 1);
        }
        else if (GameplayStatesManager.GetPopupsCountByType(GameplayStatesType.PopupPause) <= 0)
        {
            GameplayStatesManager.RequestShowGUIPopup(ShowOffer, GameplayStatesType.PopupPause);
        }
    }

    public void SetGameplaySpeed(float speed)
    {
        Prefer(speed);
        TimeManager.Instance?.SetTimeScale(speed);
    }

    void Prefer(float speed)
    {
        MultiplierText.Text = FormattableString.Invariant($"x{speed}");
        Look?.SetState(speed > 1);
        TimeManager.Instance?.NormalTimeScale = speed;
    }

    async Task<GUIPopup?> ShowOffer()
    {
        var popup = await GUIManager.ShowPopup(PopupType.GameplaySpeedupPopup);
        if (popup is null) return null;
        SoundManager.Instance?.Mute(SoundTrack.Effects);
        popup.OnHide += _ =>
        {
            SoundManager.Instance?.Unmute(SoundTrack.Effects);

            // Whoever wanted to be faster should not have to say so twice. The battle goes on once it is no longer held.
            if (applied || !PlayerProfile.GetModelController<ShopModelController>().HasGameSpeedup) return;
            applied = true;
            Prefer(Fast);
            if (TimeManager.Instance is { CurrentTimeScale: > 0 } time) time.SetTimeScale(Fast);
        };
        return popup;
    }
}
