using System.Buffers;
using System.Diagnostics.CodeAnalysis;
using System.Text;

namespace Engine;

/// <summary>
/// Text in a rectangle. It wraps, and grows smaller until it fits, so no language is ever cut off.
/// It knows "\n" and the tags &lt;color=green&gt;, white, yellow, red and &lt;color=#FFD700&gt;.
/// </summary>
public sealed partial class Label : Graphic, IPreferredSize
{
    /// <summary>Room for any number with its format.</summary>
    const int LongestNumber = 64;

    // Text set from characters stays in the buffer; it becomes a string only if somebody asks for one.
    [Authored] string? text = "";
    [Authored] char[] buffer = [];
    [Authored] int length;

    public Alignment Alignment = Alignment.Centre;
    public Colour InkColour = Colour.Hex(0x161A2E);

    [AllowNull]
    public string Text
    {
        get => text ??= new string(Characters);
        set
        {
            bool same = Characters.SequenceEqual(value);
            text = value ?? "";
            if (!same) Changed();
        }
    }

    /// <summary>The font size in canvas units.</summary>
    [field: Authored]
    public float Size { get; set => Set(ref field, value); } = 40;

    /// <summary>Neighbours that should look alike may agree on less than the <see cref="Size"/>.</summary>
    [field: Authored]
    public float SizeLimit { get; set => Set(ref field, value); } = float.PositiveInfinity;

    /// <summary>The width of the outline as a share of the size; 0 for none.</summary>
    [field: Authored]
    public float Ink { get; set => Set(ref field, value); }

    [field: Authored]
    public Padding Margins { get; set => Set(ref field, value); }

    [field: Authored]
    public bool Wraps { get; set => Set(ref field, value); } = true;

    /// <summary>Off: text that does not fit reaches beyond the rectangle.</summary>
    [field: Authored]
    public bool ShrinksToFit { get; set => Set(ref field, value); } = true;

    ReadOnlySpan<char> Characters => text is null ? buffer.AsSpan(0, length) : text;

    /// <summary>Makes no garbage.</summary>
    public void SetText(ReadOnlySpan<char> characters)
    {
        if (Characters.SequenceEqual(characters)) return;
        if (buffer.Length < characters.Length) buffer = new char[Math.Max(2 * characters.Length, 16)];
        characters.CopyTo(buffer);
        (text, length) = (null, characters.Length);
        Changed();
    }

    /// <inheritdoc cref="SetText(ReadOnlySpan{char})"/>
    public void SetText(StringBuilder builder)
    {
        char[] characters = ArrayPool<char>.Shared.Rent(builder.Length);
        builder.CopyTo(0, characters, builder.Length);
        SetText(characters.AsSpan(0, builder.Length));
        ArrayPool<char>.Shared.Return(characters);
    }

    /// <summary>Makes no garbage. The format is .NET's, so "+0" and "0'%'" add their signs.</summary>
    public void SetNumber<T>(T number, ReadOnlySpan<char> format = default, IFormatProvider? provider = null) where T : ISpanFormattable
    {
        Span<char> digits = stackalloc char[LongestNumber];
        if (number.TryFormat(digits, out int written, format, provider)) SetText(digits[..written]);
        else Text = number.ToString(format.ToString(), provider);
    }

    void Set<T>(ref T member, T value)
    {
        if (EqualityComparer<T>.Default.Equals(member, value)) return;
        member = value;
        Changed();
    }

    void Changed()
    {
        (isRead, fitted) = (false, null);
        Layout.SizeChanged(this);
    }
}
