using MetaGame;
using MiniGames.Games.Hexagons;
using MiniGames.Games.Hexagons.Difficulty;
using MiniGames.Games.Hexagons.LevelsEditor;
using Quarn.Core.Asyncs;

namespace Tests.Mini;

public class HexagonsTests
{
    [Test]
    public void EachFoundLetterIsTheStartOfTheNextLand()
    {
        using var play = Play.Scene("Hexagons", "ru");
        foreach (char letter in "БВГД")
        {
            var comb = Scenes.Find<HexagonsLevelController>()!;
            // The last answer to come takes taps as the others do.
            play.Until(() => comb.correctHexagon is { } correct && correct.Letter[0] == letter && Sight.Free(correct.Object.Name) != null, RhythmTests.MostSeconds);
            play.Wait(1.5f);
            var (start, right) = (comb.startHexagon!, comb.correctHexagon!);
            Assert.That(start.Letter[0], Is.EqualTo((char)(letter - 1)));
            var wrong = comb.Answers.First(it => !it.isCorrect);
            play.Tap(wrong.Object.Name);
            play.Wait(0.5f);
            Assert.That(comb.correctHexagon, Is.SameAs(right), "a wrong letter changes nothing");
            if (letter == 'Д')
            {
                comb.HideLetters().Forget();
                play.Wait(1);
                Assert.That(comb.Answers.Where(it => it.Object.Find<Text>() != null), Is.EqualTo(new[] { right }), "only the right letter is left");
            }
            play.Tap(right.Object.Name);
            if (letter != 'Д')
                play.Until(() => comb.startHexagon == right, 3);
        }

        play.Until(() => Scenes.Active == "GamesStart");
        play.TakeGift();
        Assert.That(Assets.Get<MiniGamesUserSave>("MiniGamesUserSave")!.GetStatus("Hexagons", "").RunIndex, Is.EqualTo(1));
    }

    /// <summary>Whoever plays day by day comes from the first letter to the last, and each land has room for the answers.</summary>
    [TestCase("ru", "HexagonsRussian", 'А', 'Я')]
    [TestCase("en", "HexagonsEnglish", 'A', 'Z')]
    public void TheGamesLeadThroughTheWholeAlphabet(string language, string name, char first, char last)
    {
        using var play = Play.Scene("Hexagons", language);
        var set = Assets.Get<HexagonsLocalizationConfigsSet>(name)!;
        var alphabet = set.CharsOrder.Parse($"{first}-{last}");
        foreach (char letter in alphabet)
            Assert.That(Terms.Asset<Sound>(char.ToLowerInvariant(letter).ToString()), Is.Not.Null, $"nobody says {letter}");

        string walk = first.ToString();
        for (int game = 0; walk[^1] != last; game++)
            foreach (var task in set.DifficultyModels.First(model => model.Check(game)).CreateTasks(set.CharsOrder))
            {
                Assert.That(task.question[0], Is.EqualTo(walk[^1]), $"game {game}");
                walk += task.correctAnswer;
            }
        Assert.That(walk, Is.EqualTo(string.Concat(alphabet)));

        for (int i = 0; i < 50; i++)
            foreach (var task in set.DifficultyModels[^1].CreateTasks(set.CharsOrder))
                Assert.That(task.answers, Has.None.EqualTo(task.question), "after the last letter nothing comes next, and no letter comes after itself");
        foreach (var model in set.DifficultyModels)
            foreach (var land in model.defaultTask.levels)
                Check(land, model.defaultTask);
    }

    private static void Check(LevelModel land, HexagonTaskModel task)
    {
        var tiles = land.GetData();
        var start = tiles.Single(tile => tile.type == HexagonType.Start).position;
        var letters = tiles.Where(tile => tile.type == HexagonType.Letter).Select(tile => tile.position).ToList();
        Assert.That(letters, Has.Count.AtLeast(task.lettersCount.max - 1), land.AssetName);
        // There the friend hovers.
        HexagonCell[] covered = [start + new HexagonCell(-1, 0), start + new HexagonCell(-1, 1), start + new HexagonCell(0, 1)];
        Assert.That(letters.Intersect(covered), Is.Empty, land.AssetName);
    }
}
