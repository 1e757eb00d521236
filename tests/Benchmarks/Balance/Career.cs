using Game;

namespace Benchmarks;

/// <summary>A newcomer's first hour at the real controls: always the newest land, and after each battle all that the coins buy.</summary>
/// <param name="Refills">How often energy had to be got, for gems or an advertisement.</param>
/// <param name="Wall">What ended the hour early or left the coins without use, if anything did.</param>
sealed record Career(List<Attempt> Attempts, int Refills, int Robots, string? Wall)
{
    public static Career Play(int seed)
    {
        using var player = new Newcomer(seed);
        return player.PlayHour();
    }

    sealed class Newcomer(int seed) : Player(seed)
    {
        /// <summary>Seconds in which a screen comes to rest, and those that a person takes longer than the pilot.</summary>
        const float Glance = 1, ResultShow = 4, ReadingACard = 2, LookingAround = 15;
        const int MostInterruptions = 20;

        readonly List<Attempt> attempts = [];
        int refills;

        static RobotStanding Standing => new(Manager<VehicleManager>().GetSelectedRobot());
        static CurrenciesModelController Wallet => Controller<CurrenciesModelController>();
        static EnergyModelController Energy => Controller<EnergyModelController>();
        static bool CanBuyLevel => Standing.OffersLevel && Wallet.CoinsAmount >= Standing.LevelPrice;
        static bool IsTired => Energy.EnergyCount < Departure.EnergyCost;
        static bool HasGift => GUIPopupManager.Instance!.TopPopup?.Type == PopupType.ProfileIncreasePopup
            || GUIScreenManager.Instance!.ActiveScreen?.Type == ScreenType.Chest;
        static bool IsInterrupted => GUIPopupManager.Instance!.TopPopup is not null || Objects.First<SpotTouchBlocker>() is not null;
        static LandsData NewestLand => Manager<LandsManager>().GetLandsData().FindLast(Manager<LandsManager>().IsLandOpen)!;

        public Career PlayHour()
        {
            var end = Clock.Utc.AddHours(1);
            string? wall = null;
            while (Clock.Utc < end && wall is null && NewestLand.LandVisual.LandType != LandType.Random) wall = PlayRound();
            return new(attempts, refills, Enum.GetValues<RobotNameType>().Count(Controller<RobotsModelController>().IsRobotUnlocked), wall);
        }

        string? PlayRound()
        {
            float start = Clock.RealNow;
            Play(Glance);
            ClearLobby();
            if (attempts.Count > 0) Shop();
            if (!Standing.OffersLevel) return $"no star for level {Standing.Level}";
            if (!Depart()) return "no energy";
            attempts.Add(Fight(Skill.After(attempts.Count)));
            GoHome();
            WallClock.Advance(TimeSpan.FromSeconds(Clock.RealNow - start + LookingAround + ReadingACard * attempts[^1].Cards));
            return null;
        }

        void Choose(string button)
        {
            Press(button);
            Play(Glance);
        }

        void Shop()
        {
            Choose("tab.robots");
            while (Standing.HasCardsForStar) Choose("StarUp");
            while (CanBuyLevel) Choose("LevelUp");
            Choose("tab.lobby");
        }

        bool Depart()
        {
            string fight = $"{NewestLand.LocationId}/Fight";
            Choose("Play");
            if (IsTired)
            {
                Choose(fight);
                if (!Refill()) return false;
            }
            Press(fight);
            PlayUntil(() => IsInBattle);
            return true;
        }

        bool Refill()
        {
            if (Wallet.GemsAmount >= Manager<BalanceManager>().PriceInGemsEnergy) Press("Buy");
            else if (Energy.RemainingAdViewedCount > 0) Press("Watch");
            else return false;
            refills++;
            PlayUntil(() => !IsTired, mostSeconds: 60);
            Play(Glance);
            if (GUIPopupManager.Instance!.TopPopup?.Type == PopupType.EnergyPopup) Choose("EnergyPopup/Close");
            return true;
        }

        void GoHome()
        {
            Pilot.PlayUntil(() => IsInLobby, mostSeconds: 30);
            if (Application.CurrentGameState != GameState.Result) return;
            Play(ResultShow);
            var result = Objects.First<ResultScreen>()!;
            Press(result.BigContinueButton.IsReachable ? result.BigContinueButton : result.SmallContinueButton);
            Play(Glance);
        }

        /// <summary>Takes the gifts of a new player level, and on the chest screen their cards; closes whatever else has opened, also a guide.</summary>
        void ClearLobby()
        {
            for (int tries = 0; Application.IsLoading || HasGift || IsInterrupted; tries++)
            {
                if (tries > MostInterruptions) throw new InvalidOperationException("The lobby stays covered.");
                Play(ResultShow);
                if (HasGift) Press("Claim");
                else if (IsInterrupted) Hands.Tap(Key.Escape);
                Play(ResultShow);
            }
        }
    }
}
