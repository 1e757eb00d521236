namespace Game;

public static class ChainExtensions
{
    const float ScaleSeconds = 0.3f, StressedScale = 1.2f;

    extension(ChainOfferPopup)
    {
        /// <summary>Lets it be shown once more.</summary>
        public static void SetGameRestarted() => ApplicationStateManager.SetGameRestarted();

        /// <summary>Once for each start of the game, if any chain has a step left. The lobby's greeting keeps to that by itself.</summary>
        public static void ShowOnce()
        {
            if (CustomPlayerPrefs.GetBool(GamePrefs.IS_GAME_RESTARTED_KEY, true) && RobotChains.GetActiveRobots().Count > 0)
                GUIManager.ShowPopupOnce(PopupType.ChainOfferPopup);
        }
    }

    extension(RobotNavigationController row)
    {
        /// <summary>The robots that have a card: the nearest beside the selected one, the selected one, then the other.</summary>
        public List<RobotNameType> GetDisplayedRobots()
        {
            int selected = row.ActiveRobots.IndexOf(row.CurrentSelectedRobot);
            List<int> places = [.. row.CreatedCards.Select(card => row.ActiveRobots.IndexOf(card.RobotType))];
            List<int> earlier = [.. places.Where(place => place < selected).OrderDescending()];
            List<int> later = [.. places.Where(place => place > selected).Order()];
            var first = earlier.Concat(later).Take(1);
            return [.. first.Append(selected).Union(later).Union(earlier).Where(places.Contains).Select(place => row.ActiveRobots[place])];
        }
    }

    extension(SpecialOfferPopup popup)
    {
        /// <summary>Closes it together with the shop that may lie under it.</summary>
        public void HidePopups()
        {
            SpecialOfferPopup.OnClosePopup.Raise();
            popup.Hide();
        }

        public void ScrollToNextActiveElement()
        {
            if (popup.Steps.FirstOrDefault(step => !step.IsTaken) is not { } next) return;
            ScrollView.Reveal(next.UiRect);
            foreach (var step in popup.Steps)
                step.ActiveScaleRoot.TweenScale(step == next ? StressedScale : 1, ScaleSeconds).Eased(Ease.OutBack).BindTo(step);
        }
    }
}
