using MetaGame;
using Quarn.Audio;

namespace Tests;

/// <summary>Sees how games end.</summary>
internal sealed class EndingWatch
{
    private double _won = double.NaN, _covered = double.NaN;
    private bool _isAttached, _hasConfetti;

    // The program is made with its first scene.
    public EndingWatch() => Scenes.Loaded += _ => Attach();

    /// <summary>The last game has ended with a winning sound that no voice drowns, confetti at once, and its result was in sight for long enough.</summary>
    /// <returns>When it was won.</returns>
    public double AssertSeen()
    {
        double won = _won;
        Assert.That(won, Is.Not.NaN, "no winning sound");
        Assert.That(_hasConfetti, "no confetti");
        Assert.That((double.IsNaN(_covered) ? Clock.RealNow : _covered) - won, Is.GreaterThan(1.49), "its result is covered too soon");
        _won = double.NaN;
        return won;
    }

    private void Attach()
    {
        if (_isAttached || Scenes.Find<QuarnAudio>() is not { } audio)
            return;
        _isAttached = true;
        audio.PlayAudio += it =>
        {
            if (it.Clip!.AssetName != "win" || it.Output != SoundGroup.Interface)
                return;
            (_won, _covered) = (Clock.RealNow, double.NaN);
            _hasConfetti = Scenes.FindAll<Particles>().Exists(falling => falling.IsPlaying && falling.Sprite!.AssetName == "confetti");
        };
        foreach (var cover in Scenes.FindAll<Transition>())
            cover.VisibleChanged += () => _covered = double.IsNaN(_covered) && cover.IsVisible ? Clock.RealNow : _covered;
    }
}
