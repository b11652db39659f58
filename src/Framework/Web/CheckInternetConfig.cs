using System.Globalization;

namespace Quarn.Core;

public class CheckInternetConfig : Asset
{
    // {0} differs each time, so that no cache answers.
    [FromScene] private string _checkInternetUrl = "";
    [FromScene] private int _checkInternetTimeout = 5;

    public string FormatTestInternetUrl() => string.Format(CultureInfo.InvariantCulture, _checkInternetUrl, Environment.TickCount);

    public async Task<bool> CheckInternet() => _checkInternetUrl.Length > 0 && await InternetReachability.HasInternetAccess(FormatTestInternetUrl(), _checkInternetTimeout);
}
