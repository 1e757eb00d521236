namespace Screens;

/// <summary>What more cards of a robot are good for.</summary>
static class StarSaving
{
    extension(RobotStanding standing)
    {
        /// <summary>
        /// The cards that count for the next star, and its price. Once a star is paid for, that is the one after it. The price is 0 when
        /// there is none.
        /// </summary>
        public (int Cards, int Price) NextSaving => standing.HasCardsForStar
            ? (standing.Cards - standing.StarPrice,
                ServiceLocator.GetManager<VehicleManager>().GetAbilityCardsRequirementForStage(standing.Stars + 1))
            : (standing.Cards, standing.StarPrice);
    }
}
