namespace Game;

public static class GuiExtensions
{
    extension(GUIPopupManager popups)
    {
        /// <summary>Shows a popup that has no type. Nothing keeps a second one from opening.</summary>
        public async Task<GUIPopup?> ShowPopupAt(AssetRef<Template> address, bool isNeedUnscaledDeltaTime = false)
        {
            var popup = await popups.Create(address, popups.LifeToken);
            popup?.Show(GUIPopup.DefaultDelay, isNeedUnscaledDeltaTime);
            return popup;
        }
    }

    extension(GUIScreenManager screens)
    {
        /// <summary>The types shown, the most recent first.</summary>
        public IReadOnlyCollection<ScreenType> HistoryScreens => screens.History.Shown;

        /// <summary>Opening one of these empties the history first.</summary>
        public List<ScreenType> ScreensClearingHistory => screens.History.ClearedBy;

        ScreenHistory History => screens.Object.Get<ScreenHistory>() ?? screens.Object.Add<ScreenHistory>();

        /// <summary>Leaves the screen without opening another.</summary>
        /// <param name="continuation">Runs when the screen is gone; never if a newer request overtakes this one.</param>
        /// <param name="disableSwitchAnimation">False only tells the screen that a switch begins; the rest is its animation's.</param>
        /// <param name="ignorePreviousScreenHide">The screen goes at once instead of hiding first.</param>
        public void HideActiveScreen(
            Action? continuation = null, bool disableSwitchAnimation = true, bool ignorePreviousScreenHide = false,
            bool needRemoveFromHistory = false)
        {
            if (needRemoveFromHistory) continuation = screens.Forgetting(continuation);
            if (disableSwitchAnimation) screens.Leave(next: null, continuation, ignorePreviousScreenHide);
            else screens.ActiveScreen?.CloseAnimationStart();
        }

        public void DestroyScreenAndInvokeCallback(Action? continuation, bool needRemoveFromHistory) =>
            screens.DestroyScreenAndInvokeCallback(needRemoveFromHistory ? screens.Forgetting(continuation) : continuation);

        Action Forgetting(Action? continuation)
        {
            var leaving = screens.ActiveScreen?.Type;
            return () =>
            {
                if (leaving is { } type) screens.History.Forget(type);
                continuation?.Invoke();
            };
        }
    }

    extension(SequenceStageQueue queue)
    {
        public void Clear() => queue.Stages.Clear();
    }

    extension(RewardView view)
    {
        public void SetText(string text) => view.Text.Text = text;
    }

    extension(StarUIElement star)
    {
        public void HideStar()
        {
            star.StarImage.Object.Active = false;
            star.StopBlinking();
        }
    }

    extension(TrajectoryMovingUIElement element)
    {
        public void SetBeforePathSequence(Tween sequence) => element.BeforePath = sequence;
        public void SetAfterPathSequence(Tween sequence) => element.AfterPath = sequence;
    }

    extension(RarityType rarity)
    {
        public Colour GetColor() => rarity switch
        {
            RarityType.Common => Colour.Hex(0x6C5D5D),
            RarityType.Uncommon => Colour.Hex(0x06B82B),
            RarityType.Rare => Colour.Hex(0x3A8BD4),
            RarityType.Epic => Colour.Hex(0xAD42C8),
            RarityType.Legendary => Colour.Hex(0xFFB000),
            _ => throw new ArgumentOutOfRangeException(nameof(rarity), rarity, null),
        };
    }
}
