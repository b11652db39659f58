using Quarn.Core.Asyncs;

namespace MiniGames.Games.Hexagons;

/// <summary>The letter that was found flies to its place in the row.</summary>
public sealed class HexagonsFlyTextFx : Component
{
    [FromScene] private Animator animator;
    [FromScene] private string showTrigger = "Show";
    [FromScene] private string hideTrigger = "Hide";
    [FromScene] private Text text;
    [FromScene] private Particles particlesFx;
    [FromScene] private float startDelay = 0.3f;
    [FromScene] private float duration = 0.5f;
    private Vector3 _sourcePosition, _targetPosition;

    /// <summary>A place in the game. The interface hangs before the same camera, which may move on meanwhile.</summary>
    public void SetSource(Vector3 worldPosition) => _sourcePosition = Local(worldPosition);

    public void SetTarget(Vector3 uiPosition) => _targetPosition = Local(uiPosition);

    public void SetText(string value) => text.Value = value;

    public async Promise Run()
    {
        Object.LocalPosition = _sourcePosition;
        animator.Trigger(showTrigger);
        particlesFx.Play();
        await Timeline.Delay(startDelay);
        await Tween.Move(Object, _targetPosition, duration, local: true).By(Ease.InOutSine);
        particlesFx.Stop();
        animator.Trigger(hideTrigger);
    }

    private Vector3 Local(Vector3 position) => Vector3.Transform(position, Object.Parent!.ToLocal) with { Z = Object.LocalPosition.Z };
}
