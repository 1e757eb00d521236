using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Engine;

/// <summary>
/// Reads authored data strictly: whatever it does not understand is a <see cref="ContentException"/> of one line.
/// Keys are public fields and settable properties, and absent ones keep their defaults. "kind" names the class of an
/// interface or abstract member. A string in the place of a record is the address of a shared one. Comments are allowed.
/// <see cref="ConfigValues"/> shows how single values are written, <see cref="StepwiseAttribute"/> how the levels of something.
/// </summary>
public static class ConfigJson
{
    /// <param name="file">Names the text in errors.</param>
    public static T Read<T>(string text, string file) => (T)new ConfigReader(file).Read(Parse(text, file), typeof(T), mayBeNull: false)!;

    static JToken Parse(string text, string file)
    {
        using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
        try
        {
            var root = JToken.Load(reader, new() { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error });
            // Reading on makes the reader complain of anything but comments after the value.
            while (reader.Read()) continue;
            return root;
        }
        catch (JsonReaderException error)
        {
            throw new ContentException($"{file}: expected well-formed JSON. {error.Message.ReplaceLineEndings(" ")}", error);
        }
    }
}
