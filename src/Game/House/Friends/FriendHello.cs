using Quarn.Core.Asyncs;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;

namespace Zuraverov.Common.Characters;

/// <summary>Who is only tapped, not carried, waves back.</summary>
public sealed class FriendHello : DragDropComponent, IMotionEntryDragDropInject
{
    private const float Tap = 0.35f;
    private Vector3 _place;

    [FromScene] private Character _character;
    [FromScene] private Speaker _speaker;

    public void Inject(MotionEntryDragDropBase entry)
    {
        entry.onStart += (_, _) => _place = Object.Position;
        entry.onFinish += (_, _) =>
        {
            if (Vector3.Distance(Object.Position, _place) > Tap)
                return;
            _speaker.Play();
            _character.WaveAsync().Forget();
        };
    }
}
