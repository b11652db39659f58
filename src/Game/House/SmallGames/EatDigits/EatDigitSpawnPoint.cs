namespace Zuraverov.Bathroom.SubGames.EatDigitGame;

/// <summary>Where a digit waits to be eaten.</summary>
public sealed class EatDigitSpawnPoint : Component
{
    private EatDigit? _digit;

    public SceneObject snapPoint => Object;

    public bool isFree => _digit == null;

    public void SetDigit(EatDigit digit)
    {
        _digit = digit;
        digit.SetPlace(this);
    }

    public void Free() => _digit = null;
}
