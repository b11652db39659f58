namespace MiniGames.Games.Gingerbread;

/// <summary>Where a jug is held to pour its glaze over the biscuit.</summary>
public sealed class GlazePour : Component
{
    [FromScene] private Picture _stream;
    [FromScene] private float _flySeconds = 0.25f, _pourSeconds = 0.6f;
    [FromScene] private float _tilt = 62;
    private Tween? _flight;

    /// <param name="home">Where the jug stands on the counter.</param>
    public void Pour(SceneObject jug, Vector3 home, GradientMapModel glaze)
    {
        // The one before is sent home at once.
        _flight?.Finish();
        _stream.Color = glaze.gray;
        _stream.Object.LocalScale = new Vector3(1, 0, 1);
        _flight = Tween.Line()
            .Then(Tween.Move(jug, Object.Position, _flySeconds))
            .With(Tween.Turn(jug, new Vector3(0, 0, _tilt), _flySeconds))
            .Then(Tween.Scale(_stream.Object, Vector3.One, _pourSeconds / 4))
            .Wait(_pourSeconds)
            .Then(Tween.Scale(_stream.Object, new Vector3(0, 1, 1), _pourSeconds / 4))
            .Then(Tween.Move(jug, home, _flySeconds, local: true))
            .With(Tween.Turn(jug, Vector3.Zero, _flySeconds));
    }
}
