using Quarn.Core.App;
using Quarn.Core.Asyncs;

namespace Quarn.Bootstrap;

/// <summary>Shows which build this is.</summary>
public class BootStrapBuildInfo : Component
{
    [FromScene] private Text? _buildText;
    [FromScene] private float _refreshDelay = 0.3f;
    [FromScene] private BuildInfo? _buildInfo;

    protected override void OnCreated() => Object.Promise(RefreshAsync);

    private async Promise RefreshAsync()
    {
        (string?, int, int, int, BuildStore)? shown = null;
        while (_buildText != null && _buildInfo != null)
        {
            var build = (_buildInfo.ConfigurationName, _buildInfo.major, _buildInfo.minor, _buildInfo.internalBuildIndex, _buildInfo.BuildStore);
            if (build != shown)
                _buildText.Value = $"{build.ConfigurationName} {build.major}.{build.minor}.{build.internalBuildIndex} {(build.BuildStore == BuildStore.Unknown ? "" : build.BuildStore)}";
            shown = build;
            await Timeline.Delay(_refreshDelay);
        }
    }
}
