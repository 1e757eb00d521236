using System.Net;

namespace OrvennaGames.PlexaNet;

/// <summary>The fields of a form-encoded body, in the order of their adding.</summary>
public sealed class WebForm
{
    readonly List<string> fields = [];

    public void AddField(string name, string value) => fields.Add($"{WebUtility.UrlEncode(name)}={WebUtility.UrlEncode(value)}");
    public void AddField(string name, long value) => AddField(name, value.ToString());

    public string Encode() => string.Join('&', fields);
}
