using System.Net.Http;

namespace Quarn.Sheets;

public class DefaultWebLoader : IWebLoader
{
    private static readonly HttpClient _httpClient = new();

    public Task<string> Load(string url) => _httpClient.GetStringAsync(url);
}
