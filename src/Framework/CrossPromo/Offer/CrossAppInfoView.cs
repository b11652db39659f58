namespace Quarn.Core.CrossPromo;

/// <summary>Icon and name of the page's program.</summary>
public sealed class CrossAppInfoView : Component
{
    [FromScene] private CrossPromoImage _icon;
    [FromScene] private CrossPromoAppTitle _appName;
    [FromScene] private TriggerAnimator _transition;
    private string? _appId;

    public void Show(string appId)
    {
        if (appId == _appId)
            return;
        if (_appId != null)
            _transition.Run();
        _appId = appId;
        _icon.SetApp(appId);
        _appName.SetApp(appId);
    }
}
