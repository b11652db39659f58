namespace MetaGame;

public sealed class CreativeGameInfo : GameInfo
{
    [FromScene] private string _chooseScene = "";
    [FromScene] private string _gameScene = "";
    [FromScene] private string _musicTrack = "";
    [FromScene] private bool _isStory;

    public string ChooseScene => _chooseScene;

    public string GameScene => _gameScene;

    public string MusicTrack => _musicTrack;

    public bool IsStory => _isStory;
}
