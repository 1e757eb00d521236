namespace Screens;

public static class ShelfContent
{
    extension(Catalogue catalogue)
    {
        /// <summary>The game with all that nothing in it leads to, for tests, samples and the sandbox.</summary>
        public Catalogue WithShelf()
        {
            catalogue.AddTemplate(TutorialTrophyPopup.Address, TutorialTrophyPopup.Build);
            return catalogue.WithExcursions().WithSeasonPass();
        }
    }
}
