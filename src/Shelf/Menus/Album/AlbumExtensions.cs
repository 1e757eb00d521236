namespace Game;

static class AlbumExtensions
{
    extension(AbilityCollectionContext)
    {
        /// <summary>Not translated: the album's headings have terms of their own.</summary>
        public static string GetCardTypeDisplayName(CardType type) => type switch
        {
            CardType.Supply => "Снабжение",
            CardType.Weapon => "Оружие",
            _ => $"{type}",
        };
    }
}
