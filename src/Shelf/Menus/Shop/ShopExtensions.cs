/*
 * Gives the shop's popup, chest cells and other elements small operations that pass on to what
 * they already do. Most of the work stays with the element; what is added here is a condition, a
 * lookup or a choice of index. The tab switch is the exception, since it sets the looks and pages
 * itself.
 */
using Content;

namespace Game;

public static class ShopExtensions
{
    extension(ShopPopup shop)
    {
        /// <summary>A tab and its page always show together; one that is not active gives way to none.</summary>
        public void SetButtonState(int index, bool isActive)
        {
            // Only a tab being turned on switches the root. With isActive false the loop below
            // turns off all tabs and pages, whatever the index.
            if (isActive) shop.SwitchRoot(index);
            foreach (var (tab, look) in shop.Tabs.Looks.Index())
                shop.Tabs.Pages[tab].Active = look.IsChosen = isActive && tab == index;
        }

        /// <summary>Lets coins fly from a pack to their counter; it gives none.</summary>
        /// <param name="coinsIndex">From 0.</param>
        public void StartAnimationSequence(int coinsIndex) =>
            PrizeFlight.Play(new Prize.Coins(CoinShelf.CoinsOf(coinsIndex)), from: shop.CoinPacks.CountTexts[coinsIndex]);

        public void OnAllCardsParticleFinished() => shop.CoinSection.TakesTouches = false;
        public void OnAllChestsParticleFinished() => shop.CoinSection.TakesTouches = false;
    }

    extension(ChestUICell cell)
    {
        public void UpdateText()
        {
            // A cell that is not waiting on an advertisement keeps its text as it is.
            if (cell.IsWatchingAd) cell.Refresh();
        }

        public void RefreshBiomeChestFreeOpenings(ChestType changedChestType)
        {
            // Lets a change be announced to many cells, of which only those of the changed type
            // redraw.
            if (changedChestType == cell.ChestType) cell.Refresh();
        }
    }

    extension(BiomeRoot biomes)
    {
        public void CenterOnBiome(string biomeId) => biomes.CenterOnElement(biomes.IndexOf(biomeId));
    }

    extension(DailyOffersUIElement offers)
    {
        public void RefreshOffers() => offers.InitializeOffers();
    }

    extension(NoAdsOfferButton offer)
    {
        public void OnSkillMessage1Pressed() => offer.OnInfoButtonPressed();
    }

    extension(PiggyButtonElement pigs)
    {
        public void OnNavigationButtonPressed(int index) => pigs.Tabs.Selected = index;
    }
}
