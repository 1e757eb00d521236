using Content;
using Game;

namespace Harness;

/// <summary>Looks at the game after each frame for what must never be, whatever the player does.</summary>
public sealed class Warden(Action<string> complain)
{
    /// <summary>Real seconds for which the player may be left with a stopped game and nothing to press.</summary>
    const float Patience = 10;
    /// <summary>Frames between two of the dearer looks.</summary>
    const int Beat = 15;
    /// <summary>How far a body may be beyond the field's edge, and above its ground.</summary>
    const float Verge = 0.5f, Sky = 30;
    /// <summary>How far a body may be behind a robot that has room to run.</summary>
    const float Leash = 60;
    /// <summary>Seconds for which a screen may lag behind the language, and for which a passing banner may.</summary>
    const float Blink = 0.6f, BannerSeconds = 5;

    /// <summary>Real seconds in which a reward flies to its counter.</summary>
    const float Flight = 15;

    readonly HashSet<string> seen = [];
    Dictionary<WalletView, float> waiting = [];
    float lastChance;
    int frames;
    Dictionary<Label, (float Game, float Real)> stale = [];
    (string Language, HashSet<string?> Foreign) known = ("", []);

    /// <summary>The address of each popup that was open, and the type of each screen.</summary>
    public IReadOnlySet<string> Seen => seen;

    public void Look()
    {
        if (frames++ % Beat != 0) return;
        bool fights = BattleTest.IsInBattle && Clock.Scale > 0;

        // Cards that come while a button is held wait until it is let go.
        if (fights || Input.IsDown(Key.MouseLeft) || Clock.RealNow < lastChance || Monkey.Offered().Count > 0) lastChance = Clock.RealNow;
        if (Clock.RealNow - lastChance > Patience) complain("There is nothing to press.");

        var popups = Objects.All<GUIPopup>().FindAll(popup => !popup.IsHidden);
        seen.UnionWith(popups.Select(NameOf));
        if (GUIScreenManager.InstanceIfExist?.ActiveScreen is { } screen) seen.Add($"{screen.Type}");
        if (popups.DistinctBy(popup => popup.Type).Count() < popups.Count) complain("A popup is open twice.");
        if (BattleTest.IsInLobby && Clock.Scale != 1) complain("Time is out of step in the lobby.");
        if (BattleTest.IsInLobby && (AudioBus.Effects.Muted || AudioBus.Music.Muted)) complain("The lobby is silent.");
        if (BattleTest.IsInBattle) LookAtBattle(popups);
        LookAtLabels();
        LookAtWallets();
        if (BattleTest.IsInLobby) LookAtGear();
    }

    void LookAtWallets()
    {
        // A chest keeps its secret until it is opened.
        waiting = Objects.All<WalletView>()
            .Where(wallet => wallet.CoinsOnTheWay + wallet.GemsOnTheWay > 0 && wallet.InParents<ChestLootPopup>() is null)
            .ToDictionary(wallet => wallet, wallet => waiting.GetValueOrDefault(wallet, Clock.RealNow));
        foreach (var (wallet, since) in waiting)
            if (Clock.RealNow - since > Flight)
                complain($"{wallet.Object} leaves out {wallet.CoinsOnTheWay} coins and {wallet.GemsOnTheWay} gems.");
    }

    void LookAtGear()
    {
        if (!ServiceLocator.TryGetManager(out EquipmentManager? manager)) return;
        var gear = manager.GetEquipment();
        foreach (var worn in gear.EquipedItems.Where(worn => manager.TryGetEquipmentById(worn.Id, out _)))
        {
            var ofSlot = gear.AllEquipmentItems.FindAll(item => item.EquipmentType == worn.EquipmentType);
            if (ofSlot.ElementAtOrDefault(worn.Index)?.Id != worn.Id)
                complain($"The robot wears {worn.Id}, which is not the player's item {worn.Index} of {worn.EquipmentType}.");
        }
    }

    /// <summary>As in the list of addresses, which ends in the type of those that have one.</summary>
    static string NameOf(GUIPopup popup) => popup switch
    {
        EquipmentElementDescriptionPopup => Path.GetFileName(EquipmentElementDescriptionPopup.Address),
        TutorialTrophyPopup => Path.GetFileName(TutorialTrophyPopup.Address),
        _ => $"{popup.Type}",
    };

    void LookAtLabels()
    {
        // The cheat panel's pickers name things as the code does.
        stale = Objects.All<Label>().Where(label => IsUntranslated(label.Text) && label.InParents<OptionPicker>() is null)
            .ToDictionary(label => label, label => stale.GetValueOrDefault(label, (Clock.Now, Clock.RealNow)));
        foreach (var (label, since) in stale)
            if (Clock.Now - since.Game > BannerSeconds || (label.InParents<FocusScope>() is not null && Clock.RealNow - since.Real > Blink))
                complain($"{label.Object} reads \"{label.Text}\" in {Texts.Language}.");
    }

    bool IsUntranslated(string text)
    {
        if (known.Language != Texts.Language)
        {
            var table = Assets.Load<TextTable>(TextTable.Address);
            var all = table.Terms.Concat(table.Terms.SelectMany(term => Texts.Languages.Select(language => table.Find(term, language))));
            // The list of languages names each in its own words.
            var ownNames = Texts.Languages.Select(language => table.Find("settings.language.own", language));
            known = (Texts.Language, [.. all.Except(table.Terms.Select(Texts.Translate)).Except(ownNames)]);
        }
        // A single letter is the cap of a key.
        return (text.Length > 1 && known.Foreign.Contains(text)) || text.Contains("{0") || text.Contains("NaN");
    }

    void LookAtBattle(List<GUIPopup> popups)
    {
        var splashes = Objects.All<ExistingPopup>().FindAll(splash => splash.InChildren<Button>() is not null);
        if (splashes.Count > 1) complain($"Splashes lie on each other: {splashes[0]} and {splashes[1]}.");
        if (popups.Count > 0 && Clock.Scale > 0) complain($"The battle runs behind {popups[0].Type}.");

        var ground = Objects.First<BattleGround>()!;
        // Where nothing ends, whatever is left behind is brought back.
        var field = ground is TilemapLocation walled
            ? Bounds.Between(new(walled.MinX, 0, walled.MinZ), new(walled.MaxX + 1, 0, walled.MaxZ + 1))
            : new Bounds(BattleTest.Robot.Transform.Position.Flat, new Vector3(2 * Leash).Flat);
        var (least, most) = (field.Min - new Vector3(Verge), field.Max + new Vector3(Verge, Sky, Verge));
        foreach (var body in BattleTest.Spawns.EntityCounter.AliveEntities.Append(BattleTest.Robot.Health!))
        {
            if (!Vector3.LessThanAll(least, body.Transform.Position) || !Vector3.LessThanAll(body.Transform.Position, most))
                complain($"{body.Object.Name} is off the field, at {body.Transform.Position}.");
            if (!(body.Current >= 0 && body.Current <= body.Maximum + 0.01f))
                complain($"{body.Object.Name} has {body.Current} of {body.Maximum} health.");
        }
    }
}
