namespace Engine;

/// <summary>How one object wears the colours of its mesh. Tint, flash and glow may differ from object to object at no cost.</summary>
public sealed class Material
{
    static readonly int ColourId = StableHash.Of("_Color"), FillId = StableHash.Of("_FillProgress");
    static readonly int PictureId = StableHash.Of("_MainTex");

    /// <summary>"_Color": multiplies the mesh's colours. An alpha below 1 makes it translucent.</summary>
    public Colour Tint = Colour.White;

    /// <summary>From 0 to 1 for all white: the answer to a hit.</summary>
    public float Flash;

    /// <summary>From 0 to 1: how much the whole mesh shines by itself.</summary>
    public float Glow;

    /// <summary>"_FillProgress": how much of a ground mark is filled, from 0 to 1.</summary>
    public float Fill;

    /// <summary>Whether it gets an ink line.</summary>
    public bool Outline = true;

    /// <summary>Whether it is one of a crowd, which darkens with the distance from the <see cref="Protagonist"/>.</summary>
    public bool Recedes;

    /// <summary>For the figures that must be found. Views of one mesh wear the same.</summary>
    public Halo? Halo;

    /// <summary>Off for floors and far walls, whose shadow nobody would see.</summary>
    public bool CastsShadow = true;

    /// <summary>Blends by the alpha of its colours, without outline or shadow.</summary>
    public bool Translucent;

    /// <summary>
    /// Its picture, "_MainTex": so many dark bands for each unit along the mesh's z, moved by the y of that texture offset.
    /// They are painted on the corners, which costs no pixel anything, so the mesh needs a few corners for each band.
    /// </summary>
    public float Bands;

    [Authored] Dictionary<int, Vector4>? others;
    [Authored] Dictionary<string, Sprite?>? textures;

    /// <summary>
    /// A second one that looks the same and changes alone. Made at each enemy's first hit, so it is no <see cref="Copier"/>'s work.
    /// </summary>
    internal Material Copy()
    {
        var copy = (Material)MemberwiseClone();
        (copy.others, copy.textures) = (others is null ? null : new(others), textures is null ? null : new(textures));
        return copy;
    }

    public bool IsOpaque => !Translucent && Tint.A >= 1;

    /// <summary>In bands.</summary>
    public float BandOffset => Bands == 0 ? 0 : GetVector(PictureId).Y;

    public Vector4 GetVector(int id) =>
        id == ColourId ? Tint.AsVector() : id == FillId ? new(Fill, 0, 0, 0) : others?.GetValueOrDefault(id) ?? default;

    public void SetVector(int id, Vector4 value)
    {
        if (id == ColourId) Tint = Colour.From(value);
        else if (id == FillId) Fill = value.X;
        else (others ??= [])[id] = value;
    }

    /// <summary>A slot exists from its first setting on, also while it is empty.</summary>
    public bool HasTexture(string name) => textures?.ContainsKey(name) ?? false;

    public Sprite? GetTexture(string name) => textures?.GetValueOrDefault(name);

    /// <summary>Only remembered: the renderer works its light out itself.</summary>
    public void SetTexture(string name, Sprite? texture) => (textures ??= [])[name] = texture;

    public float GetFloat(int id) => GetVector(id).X;
    public void SetFloat(int id, float value) => SetVector(id, new(value, 0, 0, 0));
    public void SetColour(int id, Colour value) => SetVector(id, value.AsVector());

    public Vector4 GetVector(string name) => GetVector(StableHash.Of(name));
    public void SetVector(string name, Vector4 value) => SetVector(StableHash.Of(name), value);
    public float GetFloat(string name) => GetFloat(StableHash.Of(name));
    public void SetFloat(string name, float value) => SetFloat(StableHash.Of(name), value);
    public void SetColour(string name, Colour value) => SetColour(StableHash.Of(name), value);

    /// <summary>That of "_MainTex" moves the <see cref="Bands"/>; any other is only remembered.</summary>
    public void SetTextureOffset(string name, Vector2 offset) => SetVector(name, new(offset, 0, 0));
}
