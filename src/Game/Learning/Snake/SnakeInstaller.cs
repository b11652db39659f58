using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Snake;

public sealed class SnakeInstaller : Installer
{
    [FromScene] private FoodContent _foodContent;
    [FromScene] private SnakeController _snakeController;
    [FromScene] private SnakeUnitChildViews _wormView;
    [FromScene] private SnakeScrollInputListener _inputListener;
    [FromScene] private EduColorWormContentConfig _contentConfig;
    [FromScene] private AudioMapService _audioMapService;
    [FromScene] private SnakeTrail _snakeTrail;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
    }
}
