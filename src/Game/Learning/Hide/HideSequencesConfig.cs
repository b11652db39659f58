namespace RodIroze.Games.Hide;

/// <summary>How long everything takes, and what is drawn before what. Times are in seconds.</summary>
public sealed class HideSequencesConfig : Asset
{
    [FromScene] private float _showDelay = 0.5f;
    [FromScene] private int _bounceCount = 2;
    [FromScene] private float _bounceDelay = 0.5f;
    [FromScene] private float _bouncePlayTime = 1;
    [FromScene] private float _hideDelay = 0.5f;
    [FromScene] private float _shuffleDelay = 1.5f;
    [FromScene] private float _flyToCentreDelay = 0.7f;
    [FromScene] private float _fireflyMoveTime = 0.2f;
    [FromScene] private int _underCloudOrder = 100;
    [FromScene] private int _overCloudOrder = 200;
    [FromScene] private int _overJarOrder = 300;
    [FromScene] private float _scaleInsideJar = 0.5f;
    [FromScene] private float _hideTime = 0.5f;
    [FromScene] private float _showTime = 0.5f;
    [FromScene] private float _flagHideTime = 0.5f;
    [FromScene] private float _flagShowTime = 0.5f;
    [FromScene] private float _hoverDistance = 1;
    [FromScene] private float _hoverTime = 1;
    [FromScene] private float _hoverDelay = 1;
    [FromScene] private float _jumpPower = 25;
    [FromScene] private float _flyToJarTime = 0.5f;
    [FromScene] private float _flyToJarCentreTime = 0.2f;
    [FromScene] private float _correctSoundDelay = 0.1f;
    [FromScene] private float _correctJarFlyDelay = 0.5f;
    [FromScene] private float _jarExitTime = 0.5f;
    [FromScene] private float _layerMoveDelay = 0.2f;
    [FromScene] private float _finishDelay = 0.5f;
    [FromScene] private float _jarFlyTime = 0.5f;
    [FromScene] private float _jarIdleAnimationExitTime = 0.2f;
    [FromScene] private float _jarExitDelay = 0.2f;
    [FromScene] private float _jarExitPercent = 0.5f;
    [FromScene] private float _scaleOnJarExit = 1;

    public float ShowDelay => _showDelay;
    public int BounceCount => _bounceCount;
    public float BounceDelay => _bounceDelay;
    public float BouncePlayTime => _bouncePlayTime;
    public float HideDelay => _hideDelay;
    public float ShuffleDelay => _shuffleDelay;
    public float FlyToCentreDelay => _flyToCentreDelay;
    public float FireflyMoveTime => _fireflyMoveTime;
    public int UnderCloudOrder => _underCloudOrder;
    public int OverCloudOrder => _overCloudOrder;
    public int OverJarOrder => _overJarOrder;
    public float ScaleInsideJar => _scaleInsideJar;
    public float HideTime => _hideTime;
    public float ShowTime => _showTime;
    public float FlagHideTime => _flagHideTime;
    public float FlagShowTime => _flagShowTime;
    public float HoverDistance => _hoverDistance;
    public float HoverTime => _hoverTime;
    public float HoverDelay => _hoverDelay;
    public float JumpPower => _jumpPower;
    public float FlyToJarTime => _flyToJarTime;
    public float FlyToJarCentreTime => _flyToJarCentreTime;
    public float CorrectSoundDelay => _correctSoundDelay;
    public float CorrectJarFlyDelay => _correctJarFlyDelay;
    public float JarExitTime => _jarExitTime;
    public float LayerMoveDelay => _layerMoveDelay;
    public float FinishDelay => _finishDelay;
    public float JarFlyTime => _jarFlyTime;
    public float JarIdleAnimationExitTime => _jarIdleAnimationExitTime;
    public float JarExitDelay => _jarExitDelay;
    /// <summary>The last pause of the round.</summary>
    public float ScenarioExitDelay => _jarExitDelay * _jarExitPercent;
    public float ScaleOnJarExit => _scaleOnJarExit;
}
