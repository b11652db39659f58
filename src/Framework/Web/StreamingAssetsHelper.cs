using Quarn.Core.Asyncs;

namespace Quarn.Core;

/// <summary>Files that ship with the program, by path or address.</summary>
public static class StreamingAssetsHelper
{
    /// <summary>None when a server doesn't give it; a missing file is an error.</summary>
    public static async Task<string?> LoadText(string path) =>
        path.Contains("://") ? (await Fetch(path))?.Text : File.ReadAllText(path);

    /// <inheritdoc cref="LoadText"/>
    public static async Task<byte[]?> LoadBytes(string path) =>
        path.Contains("://") ? (await Fetch(path))?.Bytes : File.ReadAllBytes(path);

    private static async Task<WebAnswer?> Fetch(string address)
    {
        var call = new WebCall(address).Send();
        await call.ToTask();
        return call.Result is { Result: WebResult.Success } answer ? answer : null;
    }
}
