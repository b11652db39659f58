using Utils.Motions.Components;
using Utils.PointersEvents;
using Velko.SoundSystem;

namespace Utils.Motions.Core.PointClick.Components;

public class PointClickComponentPlaySound : PointClickReaction, ISoundControllerInject
{
    private ISoundController? _soundController;

    [FromScene] public Speaker? audioSource;
    [FromScene] public AudioModel? audioModel;

    public void Inject(ISoundController? soundController) => _soundController = soundController;

    protected override void OnClick(PointerEvent e)
    {
        if (audioSource != null)
            audioSource.Play();
        if (audioModel != null)
            _soundController?.Play(audioModel);
    }
}
