namespace Content;

/// <summary>All that can be heard, under "sounds/..." and "music/...". Whatever has a key is in C major, so that any two fit.</summary>
public static class GameSounds
{
    /// <summary>Seconds within which the ear takes two plays of a sound for one, only twice as loud.</summary>
    internal const float Blur = 0.045f;

    /// <summary>Seconds over which a sound of the interface dies away when its scene is left.</summary>
    internal const float Parting = 0.8f;

    /// <summary>Seconds over which one piece of music gives way to the next.</summary>
    const float MusicFade = 0.8f;

    public static void Register(Catalogue catalogue)
    {
        InterfaceSounds.Register(catalogue);
        RewardSounds.Register(catalogue);
        HudSounds.Register(catalogue);
        PickupSounds.Register(catalogue);
        RobotSounds.Register(catalogue);
        GunSounds.Register(catalogue);
        WeaponSounds.Register(catalogue);
        StatusSounds.Register(catalogue);
        BattleSounds.Register(catalogue);
        EnemySounds.Register(catalogue);
        WarningSounds.Register(catalogue);
        catalogue.AddMusic("lobby", LobbyMusic.Layers);
        catalogue.AddMusic("workshop", WorkshopMusic.Layers);
        catalogue.AddMusic("result", ResultMusic.Layers);
        catalogue.AddMusic("boss", BossMusic.Layers);
        catalogue.AddMusic("forest", ForestMusic.Layers);
        catalogue.AddMusic("desert", DesertMusic.Layers);
        catalogue.AddMusic("graveyard", GraveyardMusic.Layers);
        catalogue.AddMusic("arctic", ArcticMusic.Layers);
        catalogue.AddMusic("inferno", InfernoMusic.Layers);
        catalogue.AddMusic("city", CityMusic.Layers);
    }

    /// <summary>Kept for good: effects are small, and one that had to be rendered again would come late.</summary>
    internal static void AddSound(this Catalogue catalogue, string name, Func<AudioClip> build) =>
        catalogue.Add($"sounds/{name}", build, kept: true);

    internal static void AddSound(this Catalogue catalogue, string name, float loudness, params Tone[] tones) =>
        catalogue.AddSparing(name, loudness, Blur, tones);

    /// <summary>For what would wear on the ear if it came as often as its cause.</summary>
    internal static void AddSparing(this Catalogue catalogue, string name, float loudness, float leastPause, params Tone[] tones) =>
        catalogue.AddSound(name, () => new AudioClip(new Recipe(loudness, tones)) { LeastPause = leastPause });

    static void AddMusic(this Catalogue catalogue, string name, Func<ISound[]> layers) => catalogue.Add($"music/{name}", () =>
        new AudioClip(layers()) { Bus = AudioBus.Music, PitchSpread = 0, MostAtOnce = 1, FadeIn = MusicFade, FadeOut = MusicFade });
}
