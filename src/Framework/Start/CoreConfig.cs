using System.Globalization;
using Quarn.Core.Asyncs;
using Quarn.Core.Web;

namespace Quarn.Core.Config;

/// <summary>The configuration: freshly fetched, else as last fetched, else as built in.</summary>
public class CoreConfig : Asset, ICoreConfigService, ICoreConfigLoadService
{
    // Empty: nothing is fetched.
    [FromScene] private string _bucketName = "";
    [FromScene] private string _prefsKey = "QuarnCoreConfig";
    [FromScene] private string _remoteConfigUrlFormat = "https://{0}/config.json";
    [FromScene] private TextFile? _privateConfigJson;
    [FromScene] private CoreConfigData _config = new();
    private CoreConfigPrivateData _privateConfig = new();
    private CoreConfigData? _configInstance;

    public CoreConfigStatus Status { get; private set; }

    public CoreConfigData Config => _configInstance ?? _config;

    public CoreConfigPrivateData PrivateConfig => _privateConfig;

    public async Promise LoadConfigAsync()
    {
        Log.Info("CORE CONFIG: LoadConfigAsync");
        ReadPrivateConfig();
        var (status, config) = (CoreConfigStatus.Install, _config);
        if (_bucketName.Length > 0 && await FetchAsync() is { } remote)
            (status, config) = (CoreConfigStatus.Remote, remote);
        else if (Prefs.Has(_prefsKey) && Parse(Prefs.Get(_prefsKey)) is { } cached)
            (status, config) = (CoreConfigStatus.Cached, cached);
        Status = status;
        _configInstance = config;
        Log.Info($"CORE CONFIG: status {status}");
    }

    private static CoreConfigData? Parse(string text) =>
        new QuarnWebClientResponse(QuarnWebClientResponseStatus.Success, text, null).Parse<CoreConfigData>().ParsedData;

    private async Promise<CoreConfigData?> FetchAsync()
    {
        // Without a limit a silent server would keep the game from starting.
        var client = new QuarnWebClient(Math.Max(1, _privateConfig.common.requestTimeout), null, ContentType.ApplicationJson);
        Log.Info("CORE CONFIG: request remote config");
        var response = await client.RunGetRequest(string.Format(CultureInfo.InvariantCulture, _remoteConfigUrlFormat, _bucketName));
        var parsed = response.Parse<CoreConfigData>();
        Log.Info($"CORE CONFIG: remote loading {parsed.Status}");
        if (parsed.Status == QuarnWebClientResponseStatus.Success)
            Prefs.Set(_prefsKey, response.Data!);
        return parsed.ParsedData;
    }

    private void ReadPrivateConfig()
    {
        if (_privateConfigJson == null)
        {
            Log.Error("_privateConfigJson is null, please configure _privateConfigJson");
            return;
        }
        try
        {
            var read = new CoreConfigPrivateData();
            Json.Read(_privateConfigJson.Text, read);
            _privateConfig = read;
        }
        catch (Exception error)
        {
            Log.Error(error);
            Log.Error("error parse privateConfigJson");
        }
    }
}
