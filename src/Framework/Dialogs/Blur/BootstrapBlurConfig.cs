namespace Quarn.Bootstrap.Dialogs;

/// <summary>How dialogs blur the scene behind them.</summary>
public sealed class BootstrapBlurConfig
{
    /// <summary>Their pictures lie one over the other.</summary>
    [FromScene] private string[] _blurCameraTags = ["MainCamera"];

    /// <summary>The scene is drawn so many times smaller.</summary>
    [FromScene] private int _blurDownSample = 16;
    [FromScene] private int _blurPasses = 2;

    /// <summary>How far each pass spreads it, in pixels of the small picture.</summary>
    [FromScene] private float _blurScale = 1;

    /// <summary>From one picture to the next. In a blur nobody sees steps, and each costs a whole new window.</summary>
    [FromScene] private float _blurSeconds = 0.1f;

    public string[] BlurCameraTags => _blurCameraTags;

    public int BlurDownSample => _blurDownSample;

    public int BlurPasses => _blurPasses;

    public float BlurScale => _blurScale;

    public float BlurSeconds => _blurSeconds;
}
