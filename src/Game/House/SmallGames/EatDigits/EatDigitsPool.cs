using Quarn.Core.Collections;

namespace Zuraverov.Bathroom.SubGames.EatDigitGame;

/// <summary>Brings digits that nobody has eaten yet to places where none stands.</summary>
public sealed class EatDigitsPool : Component
{
    private readonly List<EatDigitSpawnPoint> _freeSpawnPoints = [];
    private readonly List<EatDigit> _freeDigits = [];

    [FromScene] public EatDigit[] digits = [];
    [FromScene] public EatDigitSpawnPoint[] spawnPoints = [];

    /// <summary>Where the others wait, out of sight.</summary>
    [FromScene] public SceneObject backPoint;

    public bool CanSpawn() => Array.Exists(spawnPoints, point => point.isFree) && Array.Exists(digits, digit => digit.isFree && digit.allowSpawn);

    public bool Spawn()
    {
        GetFreeSpawnPoint(_freeSpawnPoints);
        GetFreeDigits(_freeDigits);
        if (_freeSpawnPoints.Count == 0 || _freeDigits.Count == 0)
            return false;
        _freeSpawnPoints.GetRandom()!.SetDigit(_freeDigits.GetRandom()!);
        return true;
    }

    public void GetFreeSpawnPoint(List<EatDigitSpawnPoint> list)
    {
        list.Clear();
        list.AddRange(spawnPoints.Where(point => point.isFree));
    }

    public void GetFreeDigits(List<EatDigit> list)
    {
        list.Clear();
        list.AddRange(digits.Where(digit => digit.isFree && digit.allowSpawn));
    }

    protected override void OnCreated()
    {
        foreach (var digit in digits)
            digit.SetBackPoint(backPoint);
    }
}
