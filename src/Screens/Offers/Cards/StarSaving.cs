namespace Screens;

/// <summary>What more cards of a robot are good for.</summary>
static class StarSaving
{
    extension(RobotStanding standing)
    {
        /// <summary>
        /// The number of the next star, the cards that count for it, and its price. Once a star is paid for, that is the one after it. The
        /// price is 0 when there is none. Every robot has the first star from the start.
        /// </summary>
        public (int Star, int Cards, int Price) NextSaving => standing.HasCardsForStar
            ? (standing.Stars + 3, standing.Cards - standing.StarPrice,
                ServiceLocator.GetManager<VehicleManager>().GetAbilityCardsRequirementForStage(standing.Stars + 1))
            : (standing.Stars + 2, standing.Cards, standing.StarPrice);
    }
}
