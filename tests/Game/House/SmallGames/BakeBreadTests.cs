using Utils.Motions;
using Utils.Motions.Core.DragDrop;
using Zuraverov.Common.SubGames;
using Zuraverov.Kitchen.SubGames.BakeBread;

namespace Tests.Game.House.SmallGames;

public class BakeBreadTests
{
    private static readonly string[] s_ingredients = ["Flour", "Milk", "Eggs", "Butter"];

    [Test]
    public void EachLoafLooksDifferentAndNothingIsLostWhenTheChildLeavesWhileItBakes()
    {
        using var play = Play.Scene("ZuraVerov");
        HouseThingsTests.OpenWith(play, "Kitchen");
        var game = Scenes.Find<BakeBreadScenario>()!;
        var bread = Thing("Bread");
        var eggs = Thing("Eggs");
        var place = eggs.Object.Position;

        play.Tap("Things/Stove");
        play.Wait(2.5f);
        Fill(play);
        play.Until(() => game.GetMaterialIndex() == 1);
        play.Until(() => game.points.TrueForAll(point => point.IsEmpty()), RhythmTests.MostSeconds);
        play.Wait(1);
        Fill(play);
        play.Until(() => game.GetMaterialIndex() == 2);
        play.Tap("LeaveSubGame");
        play.Until(() => !Scenes.Find<SubGameScenarioExecutor>()!.isRunning);

        Assert.That(Vector3.Distance(eggs.Object.Position, place), Is.LessThan(0.1f));
        play.Drag("Bread", "Stool");
        Assert.That(Vector3.Distance(bread.Object.Position, Scenes.FindAll<Picture>().Find(it => it.Object.Name == "Stool")!.Object.Position), Is.LessThan(2));
        play.RestartAfterCrash("ZuraVerov");
        play.Wait(0.1f);
        Assert.That((Scenes.Find<BakeBreadScenario>()!.GetMaterialIndex(), Thing("Bread").Object.IsActive), Is.EqualTo((2, true)));
    }

    [Test]
    public void WhenTheProgramDiesWhileItBakesTheIngredientsAreWhereTheyWereBefore()
    {
        using var play = Play.Scene("ZuraVerov");
        HouseThingsTests.OpenWith(play, "Kitchen");
        var places = s_ingredients.Select(name => Thing(name).Object.Position).ToArray();
        play.Tap("Things/Stove");
        play.Wait(2.5f);
        Fill(play);
        play.Wait(1.5f);
        play.RestartAfterCrash("ZuraVerov");
        play.Wait(1.5f);
        foreach (var (name, place) in s_ingredients.Zip(places))
            Assert.That(Vector3.Distance(Thing(name).Object.Position, place), Is.LessThan(0.1f), name);
    }

    [Test]
    public void AGameThatIsTappedWhileTheCameraStillFliesOpensWhenItHasArrived()
    {
        using var play = Play.Scene("ZuraVerov");
        HouseThingsTests.OpenWith(play, "GuestRoom");
        play.Tap("MapButton");
        play.Wait(0.6f);
        play.Tap("Rooms/Kitchen");
        var floors = Scenes.Find<MotionListenerScrollerY>()!.internalScroller;
        play.Until(() => floors.isFlying && Sight.Free("Things/Stove") != null);
        Fingers.Down(0, Sight.Free("Things/Stove")!.Value);
        play.Wait(0.02f);
        Fingers.Up(0);
        Assert.That(floors.isFlying);
        play.Until(() => Sight.Free("LeaveSubGame") != null, most: 6);
    }

    private static void Fill(Play play)
    {
        for (int i = 0; i < s_ingredients.Length; i++)
            play.Drag(s_ingredients[i], $"Place{i + 1}");
    }

    private static MotionEntryDragDrop Thing(string name) => Scenes.FindAll<MotionEntryDragDrop>().Find(thing => thing.Object.Name == name)!;
}
