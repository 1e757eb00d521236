using Newtonsoft.Json;

namespace Engine;

/// <summary>Reads JSON, and still knows the keys of an object when it comes to its end.</summary>
sealed class KeyedReader(string text) : JsonTextReader(new StringReader(text))
{
    /// <summary>By the depth of their object.</summary>
    readonly List<List<string>> keys = [];

    /// <summary>The keys of the object whose end was just read.</summary>
    public IReadOnlyList<string> LastKeys => keys[Depth];

    public override bool Read()
    {
        bool isMore = base.Read();
        if (TokenType == JsonToken.StartObject)
        {
            while (keys.Count <= Depth) keys.Add([]);
            keys[Depth].Clear();
        }
        else if (TokenType == JsonToken.PropertyName)
        {
            keys[Depth - 1].Add((string)Value!);
        }
        return isMore;
    }
}
