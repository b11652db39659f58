namespace MiniGames.Games.Quarn;

/// <summary>The lamps on a cup's plate: they warn before a shot.</summary>
public sealed class EnemyLights : Component
{
    [FromScene] private Picture _lamps;

    public Tween Show(float seconds)
    {
        _lamps.Object.Active = true;
        _lamps.Color = _lamps.Color.With(0);
        return Tween.Fade(_lamps, 1, seconds);
    }

    public void Hide() => _lamps.Object.Active = false;
}
