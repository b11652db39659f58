namespace Quarn.Core.App;

public sealed class AppBundleIdConfig : Asset
{
    [FromScene] private string _bundleId = "org.example.app";

    public string bundleId => _bundleId;

    public void SetBundleId(string bundle) => _bundleId = bundle;
}
