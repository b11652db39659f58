using Utils.Motions.Core.PointClick;
using Velko.SoundSystem;

namespace Utils.Motions.Components;

public class MotionSoundPointClick : MotionSoundComponent
{
    [FromScene] public AudioModel? click;

    public void Bind(MotionEntryPointClick entry) => entry.onClick += (_, _) => PlaySound(click);
}
