using Content;
using Game;

namespace Benchmarks;

/// <summary>How fast one who has never played before learns to fight.</summary>
enum Learner { Slow, Middling, Practised }

/// <summary>The first hours of a new player whom the game leads.</summary>
sealed record Evening(Learner Learner, List<Attempt> Battles);

/// <summary>
/// A new player who goes where the game leads: through the training and the guides, by the main button of each page that opens by itself,
/// and in the garage by the call under the robot's name, and then to battle. He looks for nothing else, and pays only for his robots,
/// talents and the best chests.
/// </summary>
sealed class Follower(Learner learner, int seed) : GaragePlayer(seed, teaches: true)
{
    /// <summary>Presses on one kind of page after which he tries to leave it, and calls that he follows between two battles.</summary>
    const int MostPresses = 12, MostCalls = 8;

    /// <summary>After so many he goes on only with what gives something.</summary>
    const int FirstPresses = 2;

    readonly int luck = seed;
    readonly List<Attempt> battles = [];

    /// <summary>On each kind of page since he was last in the garage.</summary>
    readonly Dictionary<Type, int> presses = [];

    Script? page;
    int calls;

    /// <summary>A note lets all presses through.</summary>
    static Script Page => GUIPopupManager.Instance!.TopPopup is { } popup and not ProfileIncreasePopup { IsNote: true }
        ? popup
        : GUIScreenManager.Instance!.ActiveScreen!;

    static Control? Main => FocusSearch.Obvious() ?? Focus.Current;

    Skill Skill => learner switch
    {
        Learner.Slow => Skill.After(battles.Count / Newcomer.Slowness),
        Learner.Middling => Skill.After(battles.Count),
        _ => Skill.Practised,
    };

    /// <summary>The two battles of the tutorial, and all that he begins within so many hours.</summary>
    public Evening PlayFor(double hours)
    {
        Screen.Resize(SampleVisit.Wide.Width, SampleVisit.Wide.Height);
        Train();
        for (double hour = 0; PlayerProgress.IsTutorial || hour < hours;)
        {
            float start = Clock.RealNow;
            GoToBattle();
            var (land, coins) = (CurrentRun.Record.LocationId!, Wallet.CoinsAmount);
            var battle = Fight(Skill);
            Pilot.PlayUntil(() => IsInLobby, mostSeconds: 60);
            var time = TimeSpan.FromSeconds(Clock.RealNow - start + Newcomer.ReadingACard * battle.Cards);
            WallClock.Advance(time);
            hour += time.TotalHours;
            battles.Add(battle with { Outing = new(Mode.Land, land), Hour = hour, Coins = coins });
            Console.Error.WriteLine($"{learner} {luck}, {hour:0.00} h: {land,-12}{battle.Robot,-8}{battle.RobotLevel,3}  "
                + $"{(battle.IsWon ? "won" : "lost")} after {battle.Seconds:0} s and {battle.Falls} falls; had {coins} coins");
        }
        return new(learner, battles);
    }

    void Train()
    {
        var trainee = new Trainee(Hands, InputDevice.Keyboard);
        trainee.Attend();
        while (!Application.IsLoading)
        {
            trainee.PrepareFrame();
            Step();
        }
        trainee.LetGo();
    }

    void GoToBattle()
    {
        calls = 0;
        for (AwaitLoading(); !IsInBattle; AwaitLoading())
        {
            for (float left = Glance; left > 0 && !Application.IsLoading; left -= FrameTime) Step();
            if (Application.IsLoading) continue;
            if (Page != page) page = Page;
            else
            {
                int press = presses[page.GetType()] = presses.GetValueOrDefault(page.GetType()) + 1;
                Follow(press);
            }
            if (page is LobbyScreen) presses.Clear();
        }
    }

    /// <summary>Does what the page puts forward. Between two steps of the first guide nothing is.</summary>
    void Follow(int press)
    {
        if (Objects.First<SpotTouchBlocker>() is not null) Hands.Tap(Key.Enter);
        else if (PlayerProgress.IsTutorial && page is GUIScreen) return;
        else if (page is EnergyPopup) Refill();
        else if (page is LobbyScreen && calls++ < MostCalls && Find("Upgrade") is { } call) Click(call);
        else if (page is RobotScreen)
        {
            if (FindOffer(isFirst: press == 1) is { } offer) Click(offer);
            else Hands.Tap(Key.Escape);
        }
        else if (page is ShopPopup && !ChestKeys.HasAny && Till.CanPay(ChestOpening.PriceOf(ChestType.Legendary, 1)))
            Press($"{ChestType.Legendary}/Grid/One");
        else if (press % MostPresses == 0 || IsDone(Main, press)) Hands.Tap(Key.Escape);
        else if (Main is Button main) Click(main);
        else Hands.Tap(Key.Enter);
    }

    /// <summary>Where there is nothing to buy, he was called for the robot itself.</summary>
    static Button? FindOffer(bool isFirst) =>
        Standing.CanPayLevel ? Find("LevelUp") : Standing.CanPayStar ? Find("StarUp") : isFirst ? Find("Select") : null;

    static Button? Find(string name) => Monkey.Offered().Find(button => button.Object.Name == name);

    /// <summary>The page puts nothing more forward for which he came.</summary>
    bool IsDone(Control? button, int press) => page switch
    {
        EquipmentScreen => !page.AllInChildren<InventoryCell>().Exists(cell => cell.BackgroundButton.Gives),
        ShopPopup => button?.Object.Name is "Info" or "shop.tab.chests" || HasPrice(button),
        TalentsPopup => HasPrice(button) && Wallet.CoinsAmount < SpinPrice,
        ChestLootPopup => false,
        _ => HasPrice(button) || (press > FirstPresses && button is not { Gives: true }),
    };

    static bool HasPrice(Control? button) => button?.Get<PriceLook>() is { Price: not null };

    /// <summary>Leaves no pointer lying where a key would then press.</summary>
    void Click(Button button)
    {
        Press(button);
        PointAt(Vector2.Zero);
    }
}
