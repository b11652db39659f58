using System.Text;

namespace Engine;

/// <summary>How a web call ended. `Code` is the status, 0 without an answer.</summary>
public record WebAnswer(WebResult Result, int Code, string Error, byte[] Bytes, IReadOnlyList<KeyValuePair<string, string>> Headers)
{
    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');
}
