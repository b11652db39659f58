namespace MetaGame;

public sealed class StoryInfo : GameInfo
{
    [FromScene] private string _chooseScene = "";
    [FromScene] private string _musicTrack = "";

    public string ChooseScene => _chooseScene;

    public string MusicTrack => _musicTrack;
}
