/*
 * Listens to the hits of the boss and throws off the sweet whose turn it is.
 */
namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>The boss has its head full of sweets. Each hit shakes one off.</summary>
public sealed class BossSweets : Component
{
    [FromScene] public SceneObject[] sweets = [];
    [FromScene] private float _flight = 0.6f;
    [FromScene] private Vector3 _away = new(0, 9, 0);
    [FromScene] private AsyncBehaviourBacteria _behaviour;

    protected override void OnCreated() => _behaviour.onHit += Drop;

    private void Drop(int hits)
    {
        // Hits count from one, so the first takes sweets[0]. Those beyond the list drop nothing.
        if (hits > sweets.Length)
            return;
        var sweet = sweets[hits - 1];
        // With the default _away, a sweet at (1, 2, 0) flies to (2, 13, 0).
        Tween.Line()
            .With(Tween.Move(sweet, sweet.LocalPosition * 2 + _away, _flight, local: true))
            .With(Tween.Turn(sweet, new Vector3(0, 0, 360), _flight, local: true, shortest: false))
            .Call(() => sweet.Active = false);
    }
}
