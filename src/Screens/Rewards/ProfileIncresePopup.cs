using static Game.ServiceLocator;

namespace Screens;

/// <summary>Announces the levels that the player has reached, and gives all their rewards with one button.</summary>
public sealed class ProfileIncresePopup : GUIPopup
{
    const float WideWidth = 1000, Star = 230;

    internal Label LevelText = null!;
    SceneObject rewardRoot = null!;
    TranslatedText titleText = null!, aboutText = null!;
    List<int> displayedSteps = [];

    static TrophyManger Trophies => GetManager<TrophyManger>();

    /// <summary>A card over the lobby's battle button. The robot stays in sight.</summary>
    public static SceneObject Build()
    {
        var popup = new ProfileIncresePopup();
        var level = Ui.Box("Level").Sized(Star).Holding(TurningRays.Build(Theme.Gold).Sized(2.6f * Star), Ui.PilotLevel(0.72f * Star, out popup.LevelText));
        var claim = Ui.Button("levelUp.claim", Theme.Yellow, textSize: 60).Named("Claim").Sized(570, 160).Sounding("sounds/reward")
            .With(new Beckon { FirstBeat = 0.05f, SecondBeat = 0.03f })
            .Calls<ProfileIncresePopup>(it => it.CollectAllDisplayedRewards()).As(out popup.BackButton);
        var card = Ui.Column(gap: Theme.Lift,
                level.Pinned(Alignment.Top, y: 50),
                Ui.Title("levelUp.title", 76).Sized(640, 96).As(out popup.titleText),
                Ui.Paragraph("levelUp.about", Theme.BodyText + 2).Tinted(Colour.White).Filling().As(out popup.aboutText),
                RewardShelf.Build(out popup.rewardRoot),
                claim)
            .Named("Card").Backed(Plates.Panel(Theme.Slate)).ByShape(
                tall => tall.Wide(Theme.PhoneWidth).Anchored(Alignment.Bottom, y: -Theme.Radius).Padded(new Padding(40, 40, 96, 80)),
                wide => wide.Wide(WideWidth).Anchored(Alignment.BottomRight, -Theme.Gap, Theme.Gap).Padded(new Padding(32, 32, 96, 48)));
        return Ui.Overlay(PopupType.ProfileIncreasePopup, card, popup).With(new PopupZoom()).With(new DimmingOverPopups())
            .Focusing(popup.BackButton).ClosedBy<ProfileIncresePopup>(it => it.ClosePopup());
    }

    protected override void OnStarted() => RefreshRewards();

    void RefreshRewards()
    {
        displayedSteps = Trophies.GetWaitingSteps();
        var road = Trophies.GetSquadData();

        // Several levels at once pay their coins in one heap, and so their gems.
        bool IsMoney(int step) => road[step].RewardType is TypeRewardTrophy.Coins or TypeRewardTrophy.Gems;
        var heaps = displayedSteps.GroupBy(step => (road[step].RewardType, IsMoney(step) ? 0 : step)).ToList();
        var cells = rewardRoot.KeepChildren<UITrophyElementIncrease>(heaps.Count, new(Tile));
        foreach (var (heap, cell) in heaps.Zip(cells))
            cell.Initialize(road[heap.First()] with { RewardCount = heap.Sum(step => road[step].RewardCount) }, LifeToken);
        LevelText.Object.Active = displayedSteps.Count > 0;
        if (displayedSteps is [.., int highest]) LevelText.Text = $"{highest + 1}";

        // The first level takes no trophies: it greets the player rather than praising them.
        if (displayedSteps is [0]) (titleText.Term, aboutText.Term) = ("levelUp.welcome", "levelUp.welcome.about");
    }

    void CollectAllDisplayedRewards()
    {
        // While it enters it cannot hide, and would stay open with nothing to give.
        if (IsHidden) return;
        if (displayedSteps.Count == 0) Log.Warning("No rewards to collect.");

        List<Prize?> prizes = [];
        foreach (int step in displayedSteps)
        {
            if (!Trophies.TryTake(step)) continue;
            var reward = Trophies.GetSquadData()[step];
            prizes.Add(Prizes.Of(reward.RewardType, reward.RewardCount));
            if (reward.RewardType == TypeRewardTrophy.DailyChallenges) GUIManager.ShowPopupOnce(PopupType.QuestPopup);
        }
        Hide();
        Give(prizes).Forget();
    }

    /// <summary>The rewards wait for the next time.</summary>
    void ClosePopup() => Hide();

    static async Task Give(List<Prize?> prizes)
    {
        await ChestStage.GiveAndPresent(prizes, nameof(ProfileIncresePopup));
        GUIManager.ShowPopupOnce(PopupType.SquadPopup);
    }

    static SceneObject Tile() => Ui.RewardTile(Theme.Purple, RewardShelf.TileSize, out var icon, out var amount)
        .With(new UITrophyElementIncrease { IconImage = icon, AmountCount = amount });

    /// <summary>Leaves the garage in sight, but hides other popups, whose cards and buttons would mingle with its own.</summary>
    sealed class DimmingOverPopups : Script
    {
        const float OverGarage = 0.25f, OverPopup = 0.88f;

        float share;

        protected override void OnLateFrame(float dt)
        {
            float wanted = CoversPopup() ? OverPopup : OverGarage;
            if (wanted != share) Object.Dimming(share = wanted);
        }

        bool CoversPopup()
        {
            var siblings = Object.Parent!.Children;
            for (int i = 0; siblings[i] != Object; i++)
                if (siblings[i].Get<GUIPopup>() is { IsRunning: true, IsDying: false }) return true;
            return false;
        }
    }
}
