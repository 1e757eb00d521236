/*
 * Lists samples of the island, escort and season passes, and of the offers to buy the first two.
 * The passes settle for Glide seconds, so that the movement to the reward has ended. TravelIslands
 * prepares the island pass at a chosen point, while the escort and season entries set their own
 * progress in place.
 */
using Game;
using static Game.PlayerProfile;
using static Game.ServiceLocator;

namespace Harness;

public sealed class PassSamples : SampleArea
{
    /// <summary>Seconds in which a pass has glided to its first reward.</summary>
    const float Glide = 6;

    public override Sample[] Samples =>
    [
        Sample.Popup("pass-island-first", PopupType.IslandPassPopup).Settling(Glide),
        Sample.Popup("pass-island-twentieth", PopupType.IslandPassPopup).Given(_ => TravelIslands(taken: 9)).Settling(Glide),
        Sample.Popup("pass-island-owned", PopupType.IslandPassPopup).Settling(Glide).Given(_ => TravelIslands(taken: 10, hasEpic: true)),
        Sample.Popup("pass-island-offer", PopupType.IslandPassOfferPopup),
        Sample.Popup("pass-escort", PopupType.EscortPassPopup).Settling(Glide).Given(stage =>
        {
            stage.WinLands(8);
            // The lands are won first, as in the escort event's samples, and then one mission is
            // opened to give the pass some progress.
            GetModelController<EscortModeProgressionModelController>().OpenNewMission();
        }),
        Sample.Popup("pass-escort-offer", PopupType.EscortPassOfferPopup),
        Sample.Popup("pass-season", PopupType.SeasonPopup).Settling(Glide).Given(_ =>
        {
            SeasonPassManager.Count = 85;
            // Setting Count is not enough: the manager's derived values have to be worked out anew
            // from 85.
            GetManager<SeasonPassManager>().CalculateValues();
        }),
    ];

    static void TravelIslands(int taken, bool hasEpic = false)
    {
        // Trophies and the rewards taken on the road are set before the pass is read, so its
        // entries are fetched from a player who has already travelled.
        TrophiesAndLottery.Travel(trophies: 185, taken: 30);
        var pass = GetManager<IslandPassManager>();
        pass.SetGoldenPassBought(true);
        pass.SetEpicPassBought(hasEpic);
        // With taken at 9, the first nine entries are marked as collected, free and golden alike;
        // the epic reward is marked only where the epic pass is owned. The flags are set before
        // UpdatePassProgress, which is handed the changed entry.
        foreach (var entry in pass.GetPassEntries().Take(taken))
        {
            entry.IsFreeCollected = entry.IsGoldenCollected = true;
            entry.IsEpicCollected = hasEpic;
            pass.UpdatePassProgress(entry);
        }
    }
}
