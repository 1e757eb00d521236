using System.Runtime.CompilerServices;

namespace Game;

public enum StatsListType { Primary = 0, Secondary = 1 }

public static class RobotPageExtensions
{
    static readonly ConditionalWeakTable<SidePanel, StrongBox<int>> arrowSteps = [];

    static GarageManager Garage => ServiceLocator.GetManager<GarageManager>();

    extension(RobotScreen screen)
    {
        public void LeftArrowClicked()
        {
            Garage.SwitchVehicleBack();
            screen.StatsLists.Primary.StepOn();
        }

        public void RightArrowClicked()
        {
            Garage.SwitchVehicleForward();
            screen.StatsLists.Secondary.StepOn();
        }
    }

    extension(SidePanel panel)
    {
        /// <summary>
        /// What an arrow does to it: the first press brings it into view, the second takes it out, later ones do nothing.
        /// </summary>
        public void StepOn()
        {
            int steps = ++arrowSteps.GetOrAdd(panel, _ => new()).Value;
            if (steps <= 2) panel.SetOpen(steps == 1);
        }
    }

    extension(RobotStatsLists lists)
    {
        /// <summary>Without the slide.</summary>
        public void ToggleStatsList(StatsListType type)
        {
            var list = type == StatsListType.Primary ? lists.Primary : lists.Secondary;
            lists.Set(list, !list.IsOpen, atOnce: true);
        }
    }

    extension(RobotLevelView view)
    {
        public void SetupProgressBar(int max, int current) => view.SetupProgressBarWithMaxText(max, current, showMax: false);

        public void SetMaxTextOnly() => view.ProgressBarText.Text = "MAX";

        /// <summary>A full bar in its quiet colours: nothing is left to be bought.</summary>
        public void SetMax()
        {
            view.SetMaxTextOnly();
            view.ProgressBar.Value = view.ProgressBar.Max;
            view.FullLook.SetState(false);
            view.LevelBackground.Colour = RobotLevelView.DefaultLevelColor;
        }
    }
}
