namespace Screens;

/// <summary>A pass whose points nothing in the game gives, and whose page nothing opens, with what the garage would need for it.</summary>
public static class SeasonPass
{
    const string Page = "popups/SeasonPopup", GaragePopups = "managers/lobby/GUIManager";

    extension(Catalogue catalogue)
    {
        public Catalogue WithSeasonPass()
        {
            catalogue.AddTemplate(Page, SeasonPassPopup.Build);
            var popups = (Template)catalogue.Find(GaragePopups)!.Build();
            catalogue.Remove(GaragePopups);
            catalogue.AddTemplate(GaragePopups, () => WithPage(Objects.Create(popups)));
            return catalogue;
        }
    }

    static SceneObject WithPage(SceneObject popups)
    {
        popups.Require<GUIPopupManager>().PopupsContainer.Popups[PopupType.SeasonPopup] = Page;
        return popups.With(new SeasonPassManager { Config = SeasonPassPlan.Config() });
    }
}
