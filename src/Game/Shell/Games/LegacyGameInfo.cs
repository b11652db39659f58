using Configs;

namespace MetaGame;

public sealed class LegacyGameInfo : GameInfo
{
    [FromScene] private MiniGameConfig? _gameConfig;

    public MiniGameConfig? GameConfig => _gameConfig;
}
