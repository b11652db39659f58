using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Whirls round and splashes jelly at all teeth.</summary>
public sealed class BacteriaFireSprayBehaviour : BacteriaBehaviour
{
    /// <summary>Of each turn.</summary>
    [FromScene] public float duration = 0.2f;
    [FromScene] public int sprayCount = 10;
    [FromScene] public Drawable[] targets = [];

    protected override AsyncState Run()
    {
        var angles = _bacteriaTransform.Angles;
        var chain = Chain();
        for (int i = 0; i < sprayCount; i++)
            chain.AddAction(Splash).AddTween(() => Tween.Turn(_bacteriaTransform, angles + new Vector3(0, 0, 360), duration, shortest: false).By(Ease.Linear));
        return chain;
    }

    private void Splash()
    {
        var target = TargetsSelectHelper.SelectRandomTarget(targets);
        _bacteria.fxPool.Spray();
        PlayFx(_bacteriaTransform.Position);
        PlayFx(target);
        _bacteria.fxPool.DoDecal(target);
    }
}
