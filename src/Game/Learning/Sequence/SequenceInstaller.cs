using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Sequence;

public sealed class SequenceInstaller : Installer
{
    [FromScene] private SequenceTaskBuilder _taskBuilder;
    [FromScene] private DropField _dropField;
    [FromScene] private DragField _dragField;
    [FromScene] private SequenceAudioFxService _audioFx;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new SequenceTask());
    }
}
