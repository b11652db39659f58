namespace MiniGames.Games.Quarn;

/// <summary>A biscuit that tumbles down and bursts on the shield.</summary>
public sealed class Comet : ProjectileBase
{
    [FromScene] private SceneObject view;
    [FromScene] private float _tumbleVal = 60;
    [Inject] private QuarnSoundController _soundController;
    private float _rotationVelocity;

    public override AudioName ShieldSound => AudioName.ShieldReflectComet;

    public override void Reflect(float speed)
    {
        Explosion();
        SendOnDestroy(byPlayer: true);
    }

    protected override void OnLaunched()
    {
        _rotationVelocity = Dice.Float(-_tumbleVal, _tumbleVal);
        _soundController.Play(AudioName.CometAppear);
    }

    protected override void OnFrame() => view.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, _rotationVelocity * Clock.Delta * MathF.PI / 180);
}
