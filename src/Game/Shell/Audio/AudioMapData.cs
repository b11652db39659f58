namespace Metagame.Audio;

public class AudioMapData
{
    [FromScene] private string _id = "";
    [FromScene] private Sound? _audio;

    public string Id => _id;

    public Sound? Audio => _audio;
}
