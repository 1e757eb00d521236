namespace Game;

/// <summary>Replaces whole records of the profile, writes them at once, and reads what no screen shows.</summary>
public static class ProfileCalls
{
    extension(PlayerProfile)
    {
        public static void SaveNow() => PlayerProfile.Loaded.Save();
    }

    extension(IModelController controller)
    {
        /// <summary>Writes the model if it has changed, and with it all the others: none may reach the disk alone.</summary>
        public void SaveModel()
        {
            if (controller.IsDirty) PlayerProfile.SaveNow();
        }
    }

    extension(AdModelController ads)
    {
        public void SetNoAds24H() => AdExtensions.SetNoAdsFor(ads, hours: 24);

        public double GetDiscountRemainingSeconds() => Math.Max(0, (ads.GetAdData().DiscountExpiryTime - Clock.Utc).TotalSeconds);
    }

    extension(DailyBonusModelController bonus)
    {
        public DailyBonusData GetDailyBonusData() => bonus.Model.Data;
    }

    extension(EnergyData data)
    {
        /// <summary>
        /// Renews the allowance of advertisements for energy, if it is used up and its wait is over; says whether it did.
        /// </summary>
        public bool UpdateAdViewRestoreTimer() => AdAllowance.OfEnergy(Till.Energy).Renew();
    }

    extension(ResourceData data)
    {
        public bool UseAdResource() => AdAllowance.OfShop(data).TryUse();
        public string GetRemainingAdViewCount() => AdAllowance.OfShop(data).Text;
    }

    extension(EnergyModelController energy)
    {
        public int RemainingAdViewedCount => energy.GetEnergyData().RemainingAdViewedCount;

        public string GetEnergyText() => $"{energy.EnergyCount}/{EnergyDataExtensions.GetEnergyMaxCount()}";
    }

    extension(EscortModeProgressionModelController escort)
    {
        public void SetGoalSaveData(List<EscortGoalSaveData> missions)
        {
            escort.Model.ProgressionData.EscortGoalData = missions;
            escort.MarkAsDirty();
        }
    }

    extension(PlayerSettingsModelController settings)
    {
        public void SetPlayerSettingsData(PlayerSettingsData data)
        {
            settings.Model.SettingsData = data;
            settings.MarkAsDirty();
        }
    }

    extension(SevenDaysModelController week)
    {
        public void SetSaveData(List<SevenDaysTaskSaveData> tasks)
        {
            week.Model.SaveData = tasks;
            week.MarkAsDirty();
        }
    }
}
