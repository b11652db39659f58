using Metagame.Audio;
using Quarn.Audio;

namespace Tests.Game.Shell;

public class AudioMapTests
{
    [Test]
    public void LettersAreSaidInTheChosenLanguageAndNeverOverEachOther()
    {
        World.Reset();
        Terms.Reset("ru");
        var audio = SceneObject.Copy(Assets.Get<QuarnAudio>("QuarnAudio")!);
        var map = SceneObject.Copy(Assets.Get<AudioMapService>("AudioMapService")!, null, audio);
        var said = new List<string>();
        audio.PlayAudio += args => said.Add(args.Clip!.AssetName);

        map.Play("Ё");
        map.Play("7");
        Assert.That(said, Is.EqualTo(new[] { "ё" }), "the second is dropped, not said later");
        World.Frames(100);
        map.Play("q");
        Assert.That(said, Has.Count.EqualTo(1), "no Russian letter");

        Terms.Reset("en");
        map.Play("Q");
        Assert.That(said, Is.EqualTo(new[] { "ё", "q" }));
        Assert.That(World.Errors, Is.Empty);
    }
}
