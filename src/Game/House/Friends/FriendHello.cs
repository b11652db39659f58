using Quarn.Core.Asyncs;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;

namespace Zuraverov.Common.Characters;

/// <summary>Who is only tapped, not carried, waves back, next time holds out a flower, and then hops for joy.</summary>
public sealed class FriendHello : DragDropComponent, IMotionEntryDragDropInject
{
    private const float Tap = 0.35f;
    private Vector3 _place;
    private int _taps;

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
            Greet(_taps++ % 3);
        };
    }

    private void Greet(int way)
    {
        if (way == 1)
            Object.Get<CharacterAnimationAdapter>()!.PlanTrigger("Flower");
        else
            (way == 0 ? _character.WaveAsync() : _character.HopAsync()).Forget();
    }
}
