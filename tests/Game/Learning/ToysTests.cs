using MetaGame.MiniGames;
using RodIroze.Games.MixMixBox;

namespace Tests.Game.Learning;

public class ToysTests
{
    [Test]
    public void EachToyFitsOnlyItsBoxHoweverManyFingersTry()
    {
        using var round = Play.Round("ToyBoxes", task: "-");
        round.Wait(2.5f);
        round.Drag("Toys/Small", "Boxes/Large");
        round.Wait(0.5f);
        Robot.Press("Toys/Small");
        Robot.MoveTo("Boxes/Small");
        WindowEvents.Push(SDL.SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        round.Wait(1);
        Assert.That(Scenes.FindAll<ToyDrop>().Exists(box => box.IsCorrect()), Is.False, "nobody has let it go there");
        Robot.Lift();
        round.Drag("Toys/Small", "Boxes/Small");
        round.Wait(1);

        Robot.Press("Toys/Middle", finger: 0);
        Robot.MoveTo("Boxes/Middle", finger: 0);
        Robot.Press("Toys/Large", finger: 1);
        Robot.MoveTo("Boxes/Large", finger: 1);
        Robot.Lift(1);
        round.Wait(1);
        Assert.That(Scenes.FindAll<ToyDrop>().Where(box => box.IsCorrect()).Select(box => box.Object.Name), Is.EqualTo(new[] { "Small" }), "only one toy is held");
        Robot.Lift(0);
        round.Drag("Toys/Large", "Boxes/Large");

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }

    [TestCase(0)]
    [TestCase(2)]
    public void ARowThatWasMixedUpCanBePutInOrder(int index)
    {
        using var round = Play.Round("ToyRow", task: "-", index: index);
        // Until it is mixed.
        round.Wait(4);
        while (Scenes.FindAll<ToyDragDrop>().Find(toy => !toy.IsCorrect()) is { } lost)
        {
            string there = Scenes.FindAll<ToyDragDrop>().Find(toy => toy.CurrentId == lost.Id)!.Object.Name;
            round.Drag(lost.Object.Name, there);
            round.Wait(0.3f);
        }

        Assert.That(round.Result, Is.EqualTo(RodIrozEceneResult.Complete));
    }

    [TestCase("ToyBoxes", "BoxRounds")]
    [TestCase("ToyRow", "RowRounds")]
    public void EveryRoundWithToysHasItsSets(string scene, string config)
    {
        int count = Tables.Read().FindMiniGameData("Toys")!.GetScenes().Length;
        using var round = Play.Round(scene, "");
        var sets = Scenes.Find<ToyBoxFactory>()?.Names ?? Scenes.Find<ToyFactory>()!.Names;
        var rounds = Assets.Get<RoundCombinations>(config)!.Rouds;
        Assert.That(rounds, Has.Count.EqualTo(count));
        Assert.That(rounds.SelectMany(round => round.ToyNames).Distinct(), Is.EquivalentTo(sets));
    }
}
