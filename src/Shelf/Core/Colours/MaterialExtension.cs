namespace Game;

/// <summary>A material's baked light, under whichever of its two names the material has a slot for.</summary>
public static class MaterialExtension
{
    public const string LIGHTMAP_KEY = "_Lightmap", AO_KEY = "_AO";

    public static bool IsAOMaterial(this Material material) => material.HasTexture(AO_KEY);

    public static Sprite? GetLightmapTexture(this Material material) => material.GetTexture(SlotOf(material));

    /// <summary>A material with neither slot stays as it is.</summary>
    public static void SetLightmapTexture(this Material material, Sprite? texture)
    {
        if (material.HasTexture(SlotOf(material))) material.SetTexture(SlotOf(material), texture);
    }

    static string SlotOf(Material material) => material.HasTexture(LIGHTMAP_KEY) ? LIGHTMAP_KEY : AO_KEY;
}
