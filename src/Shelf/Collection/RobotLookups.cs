/*
 * Answers questions about robots through the vehicle manager and moves the garage from one robot
 * to the next. Costs, abilities and standings are forwarded to the configs and to RobotStanding,
 * while the stat ranges are computed afresh from all configured levels. Switching finds the shown
 * vehicle in an ordered list, steps by one and hands the result to the garage. The position tests
 * read the garage's active index, not the selected robot.
 */
using Newtonsoft.Json;

namespace Game;

/// <summary>What a robot costs, can do and could be, asked in more words than the screens need.</summary>
public static class RobotLookups
{
    /// <summary>The slot of a robot's own skill.</summary>
    const int UniqueSlot = 1;

    extension(VehicleManager robots)
    {
        public bool IsFirst => ShownIndex == 0;
        // The index counts from 0, so with 5 robots the last is 4.
        public bool IsLast => ShownIndex >= robots.BodiesConfig.Robots.Count - 1;

        public bool HasRequiredCoinsCount() =>
            Till.CanPay(Price.Coins(new RobotStanding(robots.GetSelectedRobot()).LevelPrice));

        public Sprite GetRobotSprite(RobotNameType type) => AssetLoaderService.GetSpriteAsset(robots.GetRobotSpriteReference(type));

        // Goes by the robot's rarity and a level index from 0. A level without a star cost takes
        // that of the next star: with star costs 0, 0, 10, index 0 already gives 10.
        public int GetRequiredCards(RobotNameType type, int levelIndex) =>
            robots.GetUpgradeData(robots.GetRarity(type), levelIndex).CardsToUpgrade;

        public bool HasRequiredCardsCount() => new RobotStanding(robots.GetSelectedRobot()).HasCardsForStar;
        public bool TryBuyCurrentRobotStar() => robots.TryBuyStar(robots.GetSelectedRobot());

        public RobotAbilitiesConfigs GetAbilitiesConfig() => robots.AbilitiesConfig;
        public RobotAbility GetRobotAbilityBySlot(RobotNameType type, int slot) => robots.AbilitiesConfig.GetAbility(type, slot);
        public RobotAbility GetCurrentRobotAbilityBySlot(int slot) => robots.GetRobotAbilityBySlot(robots.GetSelectedRobot(), slot);
        public RobotAbility GetUniqueAbility(RobotNameType type) => robots.GetRobotAbilityBySlot(type, UniqueSlot);
        public bool IsAbilityUnlocked(RobotNameType type, int slot) => robots.IsAbilitySlotUnlocked(type, slot);
        public bool IsCurrentRobotAbilityUnlocked(int slot) => robots.IsAbilitySlotUnlocked(robots.GetSelectedRobot(), slot);

        public void ResetAllFreeReviveUsage()
        {
            // Covers all enum values, locked robots included.
            foreach (var robot in Enum.GetValues<RobotNameType>()) robots.ResetFreeReviveUsage(robot);
        }

        /// <summary>Damage per second, over every level of every robot.</summary>
        public (float Min, float Max) GetDamageRange() => robots.RangeOf(stats => stats.DamagePerShot / stats.RateOfFire);

        public (float Min, float Max) GetHealthRange() => robots.RangeOf(stats => stats.Health);
        public (float Min, float Max) GetMovementSpeedRange() => robots.RangeOf(stats => stats.MovementSpeed);

        /// <summary>Takes the robot's levels from the remote value of that key, if there is one.</summary>
        public void ReplaceRobotStats(string parameterKey, RobotNameType type)
        {
            // Without an analytics manager the configured levels stay as they are.
            if (!ServiceLocator.TryGetManager(out AnalyticsManager? analytics)) return;
            string json = analytics.GetRemoteConfig(parameterKey).StringValue;
            // The list replaces the old levels as a whole, without merging; a JSON null leaves
            // them untouched.
            if (JsonConvert.DeserializeObject<List<RobotLevel>>(json) is { } levels) robots.GetRobotStats(type).Levels = levels;
        }

        (float Min, float Max) RangeOf(Func<CommonStats, float> stat)
        {
            // Flattens the levels of all robots into one list, so the minimum and maximum may come
            // from different robots.
            var values = robots.StatsConfig.Robots.SelectMany(robot => robot.Levels).Select(level => stat(level.CommonStats)).ToList();
            // With no levels the range is inverted, its minimum above its maximum, which a caller
            // can recognise as empty.
            return values.Count > 0 ? (values.Min(), values.Max()) : (float.MaxValue, float.MinValue);
        }
    }

    extension(GarageManager garage)
    {
        public int ActiveVehicleIndex => garage.View?.ActiveVehicleIndex ?? 0;

        public void SwitchVehicleForward() => garage.SwitchVehicle(1);
        public void SwitchVehicleBack() => garage.SwitchVehicle(-1);
        public void ResetSelectedRobot() => garage.UpdateGarageVehicle(GarageManager.EquippedRobot);

        public void DisableAudioListener() => Hear(false);
        public void EnableAudioListener() => Hear(true);

        /// <summary>Through the robots as they stand in the garage, as far as the last; elsewhere in the order of their numbers.</summary>
        void SwitchVehicle(int step)
        {
            // On the garage stage the order is that of the placed vehicles, so a step leads to the
            // neighbour the player sees.
            RobotNameType[] order = Objects.First<Garage>() is { } stage
                ? [.. stage.GarageVehicles.Select(vehicle => vehicle.CachedVehicleType)]
                : [.. Enum.GetValues<RobotNameType>().Where(type => type != RobotNameType.None)];
            if (garage.CurrentActiveVehicle is not { } shown) return;
            // A vehicle missing from the order has index -1, so a step either way ends, once
            // clamped, at the first entry.
            int next = Array.IndexOf(order, shown.CachedVehicleType) + step;
            // Clamping stops at the ends instead of wrapping round: with 3 vehicles, a step
            // forward from index 2 gives 3, which becomes 2 again.
            garage.UpdateGarageVehicle(order[Math.Clamp(next, 0, order.Length - 1)]);
        }
    }

    /// <summary>
    /// Does nothing when no listener is found.
    /// </summary>
    static void Hear(bool hears) => Objects.First<AudioListener>(inactiveToo: true)?.Enabled = hears;

    /// <summary>
    /// Falls back to 0 without a garage manager, so the first robot then counts as shown.
    /// </summary>
    static int ShownIndex => ServiceLocator.TryGetManager(out GarageManager? garage) ? garage.ActiveVehicleIndex : 0;
}
