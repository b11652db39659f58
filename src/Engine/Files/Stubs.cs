namespace Engine;

public static class Folders
{
    public static string Saves { get => throw new NotImplementedException(); }
    public static string Content { get => throw new NotImplementedException(); }
    public static string Cache { get => throw new NotImplementedException(); }
    public static void Write(string file, string text) { }
}

public static class Prefs
{
    public static bool Has(string key) => throw new NotImplementedException();
    public static string Get(string key) => throw new NotImplementedException();
    public static void Set(string key, string value) { }
    public static void Delete(string key) { }
    public static void Flush() { }
}

public static class Json
{
    public static string Write(object it, bool pretty = false) => throw new NotImplementedException();
    public static void Read(string text, object into) { }
}

public static class Device
{
    public static string Id { get => throw new NotImplementedException(); }
    public static string Name { get => throw new NotImplementedException(); }
    public static string Model { get => throw new NotImplementedException(); }
    public static string Platform { get => throw new NotImplementedException(); }
    public static bool IsOnline { get => throw new NotImplementedException(); }
    public static void Open(string address) { }
}

public class WebCall
{
    public WebCall(string address, string method = "GET") { }
    public Dictionary<string, string> Headers { get => throw new NotImplementedException(); }
    public byte[]? Body { get => throw new NotImplementedException(); set { } }
    public int Seconds { get => throw new NotImplementedException(); set { } }
    public Operation<WebAnswer> Send() => throw new NotImplementedException();
    public void Stop() { }
    public Func<ReadOnlyMemory<byte>, bool>? Received { get => throw new NotImplementedException(); set { } }
}

public record WebAnswer(WebResult Result, int Code, string Error, byte[] Bytes, IReadOnlyList<KeyValuePair<string, string>> Headers)
{
    public string Text { get => throw new NotImplementedException(); }
}

public enum WebResult { Success = 1, NoConnection, Refused, Unreadable }
