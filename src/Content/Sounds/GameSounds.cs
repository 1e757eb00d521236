namespace Content;

/// <summary>
/// All that can be heard, under "sounds/..." and "music/...". Whatever has a key is written in C major. Each land raises its song from
/// there (<see cref="BattleSong.Key"/>), and the tuned effects follow, so that any two still fit.
/// </summary>
public static class GameSounds
{
    /// <summary>Seconds within which the ear takes two plays of a sound for one, only twice as loud.</summary>
    internal const float Blur = 0.045f;

    /// <summary>How many takes there are of a sound that comes often.</summary>
    internal const int Takes = 4;

    /// <summary>How much takes differ of a sound that has a band of its own.</summary>
    const float KnownByColour = 0.4f;

    /// <summary>Seconds between two plays of a crowd's sound while the fight is calm.</summary>
    const float CrowdPause = 0.06f;

    /// <summary>Seconds over which a sound of the interface dies away when its scene is left.</summary>
    internal const float Parting = 0.8f;

    /// <summary>Seconds over which one piece of music gives way to the next.</summary>
    const float MusicFade = 0.8f;

    /// <summary>The volume of a battle's song and of most of its effects, from the calmest moment to a storm.</summary>
    const float Calm = 0.1f, Storm = 1.4f;

    /// <summary>The level under which a battle's song never falls: about 8 dB below the garage's.</summary>
    const float LeastLevel = 0.0306f;

    public static void Register(Catalogue catalogue)
    {
        InterfaceSounds.Register(catalogue);
        RewardSounds.Register(catalogue);
        ChestSounds.Register(catalogue);
        GearSounds.Register(catalogue);
        HudSounds.Register(catalogue);
        PickupSounds.Register(catalogue);
        RobotSounds.Register(catalogue);
        CargoSounds.Register(catalogue);
        GunSounds.Register(catalogue);
        WeaponSounds.Register(catalogue);
        StatusSounds.Register(catalogue);
        BattleSounds.Register(catalogue);
        EnemySounds.Register(catalogue);
        WarningSounds.Register(catalogue);
        catalogue.AddMusic("result", ResultMusic.Sections);
        // Two songs that take turns, also from visit to visit; then each begins with its second half.
        catalogue.AddMusic("garage", () => [.. LobbyMusic.Evening.Sections(), .. WorkshopMusic.Morning.Sections()],
            0, GarageSong.Length, GarageSong.SecondHalf, GarageSong.Length + GarageSong.SecondHalf);
        catalogue.AddBattleMusic("boss-forest", () => BossMusic.In(ForestMusic.Noon));
        catalogue.AddBattleMusic("boss-desert", () => BossMusic.In(DesertMusic.Noon));
        catalogue.AddBattleMusic("boss-graveyard", () => BossMusic.In(GraveyardMusic.Moonlit));
        catalogue.AddBattleMusic("boss-arctic", () => BossMusic.In(ArcticMusic.Snowfall));
        catalogue.AddBattleMusic("boss-inferno", () => BossMusic.In(InfernoMusic.Embers));
        catalogue.AddBattleMusic("boss-inferno-2", () => BossMusic.OfTheLast);
        catalogue.AddBattleMusic("boss-city", () => BossMusic.In(CityMusic.Evening));
        catalogue.AddBattleMusic("forest", () => ForestMusic.Noon);
        catalogue.AddBattleMusic("forest-2", () => ForestMusic.Dusk);
        catalogue.AddBattleMusic("desert", () => DesertMusic.Noon);
        catalogue.AddBattleMusic("desert-2", () => DesertMusic.Storm);
        catalogue.AddBattleMusic("graveyard", () => GraveyardMusic.Moonlit);
        catalogue.AddBattleMusic("graveyard-2", () => GraveyardMusic.Haunted);
        catalogue.AddBattleMusic("arctic", () => ArcticMusic.Snowfall);
        catalogue.AddBattleMusic("inferno", () => InfernoMusic.Embers);
        catalogue.AddBattleMusic("inferno-2", () => InfernoMusic.WhiteHot);
        catalogue.AddBattleMusic("dungeon", () => DungeonSong.Depths);
        catalogue.AddBattleMusic("city", () => CityMusic.Evening);
    }

    /// <summary>Kept for good: effects are small, and one that had to be rendered again would come late.</summary>
    internal static void AddSound(this Catalogue catalogue, string name, Func<AudioClip> build) =>
        catalogue.Add($"sounds/{name}", build, kept: true);

    internal static void AddSound(this Catalogue catalogue, string name, float loudness, params Tone[] tones) =>
        catalogue.AddSparing(name, loudness, Blur, tones);

    /// <summary>For a call of a few notes, which fit the song.</summary>
    internal static void AddTuned(this Catalogue catalogue, string name, float loudness, params Tone[] tones) =>
        catalogue.AddSound(name, () => new AudioClip(new Recipe(loudness, tones)) { IsTuned = true, PitchSpread = 0, LeastPause = Blur });

    /// <summary>For what comes again and again, such as a weapon's shot: it gets several takes.</summary>
    internal static void AddVaried(this Catalogue catalogue, string name, float loudness, params Tone[] tones) =>
        catalogue.AddSound(name, () => new AudioClip(new Recipe(loudness, tones), Takes) { LeastPause = Blur });

    /// <summary>For the player's own shots: several takes, as loud beside one enemy as in a crowd.</summary>
    internal static void AddShot(this Catalogue catalogue, string name, float loudness, params Tone[] tones) =>
        catalogue.AddSound(name, () =>
            new AudioClip(new Recipe(loudness, tones) { Variety = KnownByColour }, Takes) { LeastPause = Blur, IsSteady = true });

    /// <summary>For what a whole crowd may do at once, such as dying: several takes, and fewer and softer plays in a din.</summary>
    internal static void AddCrowd(this Catalogue catalogue, string name, float loudness, params Tone[] tones) =>
        catalogue.AddSound(name, () => new AudioClip(new Recipe(loudness, tones), Takes) { LeastPause = CrowdPause, IsOfCrowd = true });

    /// <summary>For the hits of those shots.</summary>
    internal static void AddHit(this Catalogue catalogue, string name, float loudness, params Tone[] tones) =>
        catalogue.AddSound(name, () =>
            new AudioClip(new Recipe(loudness, tones) { Variety = KnownByColour }, Takes)
            {
                LeastPause = CrowdPause, IsOfCrowd = true, IsSteady = true,
            });

    /// <summary>For what would wear on the ear if it came as often as its cause.</summary>
    internal static void AddSparing(this Catalogue catalogue, string name, float loudness, float leastPause, params Tone[] tones) =>
        catalogue.AddSound(name, () => new AudioClip(new Recipe(loudness, tones)) { LeastPause = leastPause });

    static void AddMusic(this Catalogue catalogue, string name, Func<Section[]> write, params int[] openings) =>
        catalogue.Add($"music/{name}", () => new AudioClip(write())
        {
            Bus = AudioBus.Music, Key = 0, PitchSpread = 0, MostAtOnce = 1, FadeIn = MusicFade, FadeOut = MusicFade, Openings = openings,
        });

    static void AddBattleMusic(this Catalogue catalogue, string name, Func<BattleSong> write) => catalogue.Add($"music/{name}", () =>
    {
        var song = write();
        return new AudioClip(song.Sections())
        {
            Bus = AudioBus.Music, Key = song.Key, PitchSpread = 0, MostAtOnce = 1,
            FadeIn = song.BeginsAtOnce ? 0 : MusicFade, FadeOut = MusicFade, Openings = [0, song.Reprise], Swell = (Calm, Storm),
            LeastLevel = LeastLevel,
        };
    });
}
