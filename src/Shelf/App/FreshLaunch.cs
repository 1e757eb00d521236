namespace Game;

/// <summary>What a first visit to the lobby could ask of the chains of gifts and the seven-day event.</summary>
public static class FreshLaunch
{
    extension(ApplicationStateManager launch)
    {
        /// <summary>Lets the chain offer know that the game was started anew.</summary>
        public void SetAsCleanLaunch() => ApplicationStateManager.SetGameRestarted();

        /// <summary>True once per fresh launch: asking uses it up.</summary>
        public bool ShouldShowChainOfferPopup()
        {
            bool isDue = launch.AreOffersDue;
            if (isDue) launch.MarkOffersShown();
            return isDue;
        }

        public void MarkSevenDaysPopupShown() => launch.Object.GetOrAdd<SevenDaysShown>();

        /// <summary>Since the game was started.</summary>
        public bool HasShownSevenDaysPopupThisSession() => launch.Get<SevenDaysShown>() is not null;

        /// <summary>True unless the seven-day event has a day's gift waiting.</summary>
        public bool ShouldShowChainOfferInsteadOfSevenDays() =>
            !ServiceLocator.TryGetManager(out SevenDaysManager? week) || !week.IsSevenDaysActive || week.IsAllDaysCompleted
            || Enumerable.Range(1, Math.Max(0, week.LastUnlockedDay)).All(week.IsDayUnlockRewardCollected);

        public int GetCurrentActiveDay() => ServiceLocator.GetManager<SevenDaysManager>().LastUnlockedDay;

        public bool HasUncollectedRewardsForCurrentDay() =>
            ServiceLocator.TryGetManager(out SevenDaysManager? week)
            && week.LastUnlockedDay >= 1 && !week.IsDayUnlockRewardCollected(week.LastUnlockedDay);
    }

    sealed class SevenDaysShown : Component;
}
