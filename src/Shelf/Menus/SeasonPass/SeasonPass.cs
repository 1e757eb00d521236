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
            catalogue.Remove(GaragePopups);
            catalogue.AddTemplate(GaragePopups, BuildPopups);
            return catalogue;
        }
    }

    static SceneObject BuildPopups()
    {
        var popups = GuiLayers.Popups();
        popups.Require<GUIPopupManager>().PopupsContainer.Popups[PopupType.SeasonPopup] = Page;
        return popups.With(new SeasonPassManager { Config = SeasonPassPlan.Config() });
    }
}
