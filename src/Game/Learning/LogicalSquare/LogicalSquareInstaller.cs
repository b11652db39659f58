using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.LogicalSquare;

public sealed class LogicalSquareInstaller : Installer
{
    [FromScene] private DropGridController _gridController;
    [FromScene] private DragVariantController _dragController;
    [FromScene] private LogicalSquareTaskBuilder _taskBuilder;
    [FromScene] private LogicalSquareAudioFxService _audioFx;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new LogicalSquareTask());
    }
}
