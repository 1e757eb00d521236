/*
 * Adds actions to the seven-day popup, its task rows and the trophy popup. Both day switches pass
 * one check with SevenDaysManager before the navigation panel changes. The scroll handler needs
 * the position from its previous call, which is kept per popup in a table because an extension has
 * no fields of its own.
 */
using System.Runtime.CompilerServices;

namespace Game;

public static class EventPopupExtensions
{
    /// <summary>
    /// Keys are held weakly, so an entry does not keep its popup alive. The StrongBox lets the
    /// number be changed in place.
    /// </summary>
    static readonly ConditionalWeakTable<TrophyPopup, StrongBox<float>> lastPositions = [];

    static SevenDaysManager Week => ServiceLocator.GetManager<SevenDaysManager>();

    extension(SevenDaysMainPopup popup)
    {
        public static int CalculateRequiredCardsForFullUpgrade(RobotNameType robot)
        {
            var vehicles = ServiceLocator.GetManager<VehicleManager>();
            return vehicles.GetRobotUpgradeData(vehicles.GetRarity(robot)).UpgradeData.Sum(step => step.CardsToUpgrade);
        }

        // If the next day is locked, the panel stays on the current one and a warning is logged.
        public void ForceSwitchToNextDay() => popup.ForceSwitchToDay(popup.CurrentActiveDay + 1);

        public void ForceSwitchToDay(int day)
        {
            if (day >= 1 && Week.IsDayUnlocked(day)) popup.NavigationPanel.SetActiveDay(day);
            else Log.Warning($"Day {day} is not open: the last one is {Week.LastUnlockedDay}.");
        }

        public void BlockScroll() => popup.BlockRoot.Active = true;
    }

    extension(UISevenDaysTaskElement task)
    {
        public SevenDaysTaskSaveData GetCurrentTaskData() => task.Saved;
    }

    extension(TrophyPopup road)
    {
        /// <summary>For a road that is laid out sideways: shows the button of the way in which it was last scrolled.</summary>
        public void OnScrollChanged()
        {
            var last = lastPositions.GetOrAdd(road, _ => new());
            float position = road.ScrollRect.HorizontalPosition;
            // An unchanged position leaves both buttons as they are. Moving from 0.3 to 0.4 shows
            // the right one and hides the left; a popup's first call compares with 0.
            if (position != last.Value)
            {
                road.ButtonRight.Active = position > last.Value;
                road.ButtonLeft.Active = position < last.Value;
            }
            last.Value = position;
        }
    }
}
