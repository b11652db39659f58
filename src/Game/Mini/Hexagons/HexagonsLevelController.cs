using MiniGames.Games.Hexagons.Difficulty;
using MiniGames.Games.Hexagons.LevelsEditor;
using Quarn.Audio;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Velko.Collections;

namespace MiniGames.Games.Hexagons;

/// <summary>Lets a new land grow out of the hexagon that was just solved, and puts the letters around it.</summary>
public sealed class HexagonsLevelController : Component
{
    [FromScene] private HexGrid tilemap;
    [FromScene] private HexagonSpawner spawner;
    [FromScene] private MoveController moveController;
    [FromScene] private HexagonCharacterController characterController;

    /// <summary>Of one unit of a task's `maxHexagonDistance`, in the world.</summary>
    [FromScene] private float distanceScale = 0.65f;
    [FromScene] private Sound? nextLevelSound;
    [FromScene] private Sound? hideHexagonsSound;
    [FromScene] private int nextLevelSoundsCount = 4;
    [FromScene] private float nextLevelSoundsStartDelay = 0.5f;
    [FromScene] private RangeFloat nextLevelSoundsDelay = new(0.2f, 0.3f);
    [FromScene] private float shuffleStartTimeout = 0.3f;
    [FromScene] private float shuffleLetterTimeout = 0.025f;
    [FromScene] private float shuffleFlatTimeout = 0.1f;
    [FromScene] private float _hideLetterTimeout = 0.1f;
    [FromScene] private float _removeTimeout = 0.01f;
    [FromScene] private float _showDelay = 0.5f;
    [FromScene] private float _cleanSeconds = 1;

    /// <summary>From higher up the friend would cheer behind the found letters: he goes beside the last one.</summary>
    [FromScene] private float _highestEnd = 0.8f;
    [FromScene] private float _besideEnd = 1.2f;
    [Inject] private QuarnAudio _audio;

    private readonly List<Hexagon> _allHexagons = [];
    private readonly List<Hexagon> _letters = [];
    private List<Hexagon> _oldHexagons = [];
    private Vector3 _worldOffset;
    private Vector3 _characterTarget;
    private HexagonsTask? _task;

    public event HexagonEvent? onHexagonClick;

    public Hexagon? startHexagon { get; private set; }

    public Hexagon? correctHexagon { get; private set; }

    /// <summary>The hexagons with answers.</summary>
    public IEnumerable<Hexagon> Answers => _letters.Take(_task?.answers.Length ?? 0);

    public void CreateLevel(LevelModel level, HexagonsTask task)
    {
        _task = task;
        PlaceHexagons(level.GetData());
        SetTask();
        MoveView();
    }

    public async Promise LoadLevel()
    {
        if (hideHexagonsSound != null && _oldHexagons.Count > 0)
            _audio.PlayFx(hideHexagonsSound);
        Object.Promise(PlayNextLevelSound);
        Object.Promise(HideOldHexagons);
        await Timeline.Delay(_showDelay);
        await startHexagon!.Show();
        foreach (var hexagon in _allHexagons.Where(it => it != startHexagon).ToList())
            await hexagon.Show();
        SetClickEnabled(true);
    }

    /// <summary>The friend lands on the last letter. The view stays, so that the whole land is seen while they cheer.</summary>
    public async Promise CleanLevel()
    {
        var end = correctHexagon!.tilePosition;
        var place = tilemap.ToWorld(end.Column, end.Row);
        characterController.Move(place.Y < _highestEnd ? place : new Vector3(place.X - _besideEnd, _highestEnd, place.Z));
        correctHexagon.type = HexagonType.Start;
        correctHexagon.ApplyType();
        startHexagon!.type = HexagonType.Flat;
        startHexagon.ApplyType();
        await Timeline.Delay(_cleanSeconds);
    }

    /// <summary>The letters may go to any hexagon near the start.</summary>
    public Promise ShuffleHexagons() => ShuffleAsync(_letters.Count);

    /// <summary>The letters change places.</summary>
    public Promise ShuffleLetters() => ShuffleAsync(_task!.answers.Length);

    /// <summary>One after the other the wrong ones become plain wax.</summary>
    public async Promise HideLetters()
    {
        foreach (var hexagon in Answers.Where(it => !it.isCorrect).ToList())
        {
            await Timeline.Delay(_hideLetterTimeout);
            hexagon.type = HexagonType.Flat;
            hexagon.ApplyType();
        }
    }

    private void MoveView()
    {
        moveController.Move(_worldOffset);
        characterController.Move(_characterTarget + moveController.CalcLevelOffset(_worldOffset));
    }

    private void PlaceHexagons(IReadOnlyList<LevelTileData> tiles)
    {
        var offset = CalcOffset(tiles.Last(tile => tile.type == HexagonType.Start).position);
        var before = _allHexagons.ToDictionary(hexagon => hexagon.tilePosition);
        _allHexagons.Clear();
        foreach (var tile in tiles)
        {
            var cell = tile.position + offset;
            if (!before.Remove(cell, out var hexagon))
                hexagon = SpawnHexagon();
            hexagon.SetPosition(cell);
            hexagon.type = tile.type;
            hexagon.isCorrect = false;
            hexagon.SetClickEnabled(false);
            _allHexagons.Add(hexagon);
        }
        _oldHexagons = [.. before.Values];
    }

    /// <summary>The new start comes to lie on the hexagon that was solved.</summary>
    private HexagonCell CalcOffset(HexagonCell start)
    {
        var target = correctHexagon?.tilePosition ?? start;
        _characterTarget = tilemap.ToWorld(target.Column, target.Row);
        _worldOffset = _characterTarget - tilemap.ToWorld(start.Column, start.Row);
        return target - start;
    }

    private Hexagon SpawnHexagon()
    {
        var hexagon = spawner.Spawn();
        hexagon.onClick += HexOnClick;
        hexagon.onRemove += spawner.Remove;
        return hexagon;
    }

    private void SetTask()
    {
        startHexagon = _allHexagons.FindLast(hexagon => hexagon.type == HexagonType.Start);
        FilterLetters(_allHexagons.FindAll(hexagon => hexagon.type == HexagonType.Letter));
        ShuffleHexagonsInternal(_letters.Count);
    }

    /// <summary>Only those near the start may carry letters. When there are too few, it looks farther.</summary>
    private void FilterLetters(List<Hexagon> source)
    {
        if (source.Count < _task!.answers.Length)
            throw new InvalidOperationException($"level letters count {source.Count} less then task letters count {_task.answers.Length}");
        _letters.Clear();
        for (float distance = distanceScale * _task.maxHexagonDistance; _letters.Count < _task.answers.Length; distance += distanceScale)
            _letters.AddRange(source.Where(it => !_letters.Contains(it) && Vector3.Distance(it.Object.Position, startHexagon!.Object.Position) < distance).ToList());
        foreach (var hexagon in source.Except(_letters))
            hexagon.type = HexagonType.Flat;
    }

    private void ShuffleHexagonsInternal(int count)
    {
        _letters.Shuffle(new RangeInteger(0, count));
        startHexagon!.Letter = _task!.question;
        for (int i = 0; i < _letters.Count; i++)
        {
            bool isAnswer = i < _task.answers.Length;
            _letters[i].type = isAnswer ? HexagonType.Letter : HexagonType.Flat;
            _letters[i].isCorrect = i == _task.correctIndex;
            if (isAnswer)
                _letters[i].Letter = _task.answers[i];
        }
        correctHexagon = _letters[_task.correctIndex];
    }

    private async Promise ShuffleAsync(int count)
    {
        SetClickEnabled(false);
        await Timeline.Delay(shuffleStartTimeout);
        foreach (var hexagon in Answers)
            hexagon.type = HexagonType.Flat;
        await ApplyLettersType();
        await Timeline.Delay(shuffleFlatTimeout);
        ShuffleHexagonsInternal(count);
        await ApplyLettersType();
        SetClickEnabled(true);
    }

    private async Promise ApplyLettersType()
    {
        foreach (var hexagon in Answers.ToList())
        {
            await Timeline.Delay(shuffleLetterTimeout);
            hexagon.ApplyType();
        }
    }

    private void SetClickEnabled(bool value)
    {
        foreach (var hexagon in Answers)
            hexagon.SetClickEnabled(value);
    }

    private async Promise HideOldHexagons()
    {
        foreach (var hexagon in _oldHexagons)
        {
            await Timeline.Delay(_removeTimeout);
            hexagon.Remove();
        }
    }

    private async Promise PlayNextLevelSound()
    {
        if (nextLevelSound == null)
            return;
        await Timeline.Delay(nextLevelSoundsStartDelay);
        for (int i = 0; i < nextLevelSoundsCount; i++)
        {
            _audio.PlayFx(nextLevelSound);
            await Timeline.Delay(nextLevelSoundsDelay.Random());
        }
    }

    private void HexOnClick(Hexagon sender) => onHexagonClick?.Invoke(sender);
}
