using Velko.SoundSystem;

namespace Tests.Game.Common.Sounds;

public class SoundControllerTests
{
    private SoundController _controller;

    [SetUp]
    public void SetUp()
    {
        World.Reset();
        _controller = SceneObject.Copy(Assets.Get<SoundController>("SoundController")!);
    }

    [Test]
    public void EachGroupPlaysInItsOwnWay()
    {
        var bubbles = Model("bubbles", "effects", isLoop: true);
        for (int i = 0; i < 3; i++)
            _controller.Play(bubbles);
        var word = Model("voices/en/letter-picture", "voice");
        _controller.Play(word);
        _controller.Play(Model("music/meadow", "music"));
        World.Frames(20);
        Assert.That(Playing(), Is.EqualTo("bubbles bubbles bubbles letter-picture meadow"));

        _controller.Play(Model("music/sea", "music"));
        _controller.Stop(bubbles);
        World.Frames(30);
        Assert.That(Playing(), Is.EqualTo("bubbles bubbles bubbles letter-picture sea"), "effects take a second to fade, music a fifth");
        World.Frames(30);
        Assert.That(Playing(), Is.EqualTo("sea"));

        _controller.Play(bubbles);
        _controller.Play(word);
        _controller.StopAll();
        World.Frames(15);
        Assert.That(Playing(), Is.EqualTo("letter-picture"), "words run to their end");
        Assert.That(_controller.volume, Is.EqualTo(1));
    }

    [TestCase(-3, -80)]
    [TestCase(0.5f, -40)]
    [TestCase(7, 0)]
    public void VolumesAreEvenInDecibels(float volume, float decibels)
    {
        _controller.volume = volume;
        _controller.masterMixer.Get("VolumeMainChannel", out float set);
        Assert.That(set, Is.EqualTo(decibels).Within(0.001f));
        Assert.That(_controller.volume, Is.EqualTo(Math.Clamp(volume, 0, 1)).Within(0.001f));
    }

    private static AudioModel Model(string clip, string output, bool isLoop = false) =>
        new() { clip = Assets.Get<Sound>(clip), output = Assets.Get<SoundGroup>(output), isLoop = isLoop };

    private string Playing() => string.Join(' ', _controller.Object.FindAll<Speaker>().Where(speaker => speaker.IsPlaying)
        .Select(speaker => speaker.Sound == null ? "letter-picture" : speaker.Sound.AssetName));
}
