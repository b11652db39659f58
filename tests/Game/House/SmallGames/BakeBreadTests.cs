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
        play.Until(() => game.points.TrueForAll(point => point.IsEmpty()));
        play.Wait(1.5f);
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

    private static void Fill(Play play)
    {
        for (int i = 0; i < s_ingredients.Length; i++)
            play.Drag(s_ingredients[i], $"Place{i + 1}");
    }

    private static MotionEntryDragDrop Thing(string name) => Scenes.FindAll<MotionEntryDragDrop>().Find(thing => thing.Object.Name == name)!;
}
