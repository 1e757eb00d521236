namespace Screens;

/// <summary>What more cards of a robot are good for.</summary>
static class StarSaving
{
    extension(RobotStanding standing)
    {
        /// <summary>
        /// The number of the first star that its cards don't pay yet, the cards that are left for it, and its price: 0 when there is none.
        /// Every robot has the first star from the start.
        /// </summary>
        public (int Star, int Cards, int Price) NextSaving
        {
            get
            {
                var (vehicles, paid) = (ServiceLocator.GetManager<VehicleManager>(), standing.StarsInReach);
                int spent = vehicles.GetPriceOfStarsFrom(standing.Stars) - vehicles.GetPriceOfStarsFrom(paid);
                return (paid + 2, standing.Cards - spent, vehicles.GetStarPrice(paid));
            }
        }
    }
}
