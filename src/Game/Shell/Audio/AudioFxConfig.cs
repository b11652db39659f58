namespace Metagame.Audio;

public class AudioFxConfig : Asset
{
    [FromScene] private Sound? _success;
    [FromScene] private Sound? _fail;
    [FromScene] private Sound? _progress;

    public Sound? Success => _success;

    public Sound? Fail => _fail;

    public Sound? Progress => _progress;
}
