using Metagame.Music;

namespace Tests.Game.Shell;

public class MusicServiceTests
{
    [Test]
    public void TracksFadeOneAfterTheOtherWhateverIsAsked()
    {
        World.Reset();
        var music = SceneObject.Copy(Assets.Get<MusicService>("MusicService")!);
        var speaker = music.Object.Get<Speaker>()!;

        music.Play("meadow");
        music.Play("meadow");
        music.Play("no such track");
        music.Play("sea");
        Assert.That(music.CurrentTrack, Is.EqualTo("sea"));
        World.Frames(25);
        Assert.That(speaker.Sound!.AssetName, Is.EqualTo("meadow"));
        Assert.That(speaker.Volume, Is.InRange(0.2f, 0.9f));
        World.Frames(60);
        Assert.That((speaker.Sound!.AssetName, speaker.Volume < 0.9f), Is.EqualTo(("meadow", true)), "fades out");
        World.Frames(80);
        Assert.That((speaker.Sound!.AssetName, speaker.Volume, speaker.IsPlaying), Is.EqualTo(("sea", 1f, true)));

        music.Stop();
        World.Frames(55);
        Assert.That(speaker.IsPlaying, Is.False);
        Assert.That(World.Errors, Is.Empty);
    }
}
