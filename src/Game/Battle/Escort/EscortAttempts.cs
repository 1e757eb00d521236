namespace Game;

/// <summary>The attempts at escort missions: a battle costs one, and time brings them back, up to what the event allows.</summary>
public static class EscortAttempts
{
    static int MaxAttempts => ServiceLocator.GetManager<EscortModeManager>().MaxAttemptsCount;

    extension(EscortModeProgressionModelController escort)
    {
        public void ReplenishAttempts(int amount) => escort.ReplenishAttempts(amount, MaxAttempts);

        /// <summary>Adds the attempts that have come back.</summary>
        public void UpdateAttempts()
        {
            int missing = MaxAttempts - escort.RemainingAttempts;
            if (missing <= 0) return;
            int refills = (int)((Clock.Utc - escort.LastAttemptUpdateTime) / EscortModeProgressionModelController.ReplenishTime);
            if (refills < missing) escort.LastAttemptUpdateTime += refills * EscortModeProgressionModelController.ReplenishTime;
            escort.ReplenishAttempts(refills);
        }

        /// <summary>Refills first.</summary>
        public bool HasMaxAttempts()
        {
            escort.UpdateAttempts();
            return escort.RemainingAttempts == MaxAttempts;
        }

        /// <summary>False when none is left. The wait for a refill starts when the player drops below the maximum.</summary>
        public bool UseAttempt()
        {
            if (escort.HasMaxAttempts()) escort.LastAttemptUpdateTime = Clock.Utc;
            PlayerProfile.SaveSoon();
            return escort.SpendAttempt();
        }
    }
}
