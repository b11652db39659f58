using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;
using RodIroze.Games.StarsFigures;

namespace RodIroze.Games.Hide;

/// <summary>A firefly. It looks out from behind its cloud, and flies into the jar when it is a right one and was tapped.</summary>
[Needs(typeof(PathMove), typeof(SortGroup))]
public sealed class FireflyClick : Component, IPressable
{
    [FromScene] private SceneObject _flag;
    [FromScene] private Text _text;
    [FromScene] private Particles _distractionParticles;
    [FromScene] private Animator _animator;
    [FromScene] private Area _area;
    [FromScene] private string _enterJarTrigger = "EnterJar";
    [FromScene] private string _exitJarTrigger = "ExitJar";
    [FromScene] private string _wrongTrigger = "Shake";
    [FromScene] private string _grabAttentionTrigger = "WingActiveFlap";
    [FromScene] private string _bounceTrigger = "Bounce";
    [Inject] private IEventBus _eventBus;
    [Inject] private Jar _jar;
    [Inject] private HideAudioFxService _audioFx;
    [Inject] private HideSequencesConfig _config;
    private bool _isBlocked;

    public Cloud Cloud { get; set; } = null!;

    public bool IsCorrect { get; private set; }

    /// <summary>It needs no more taps. Wrong ones never do.</summary>
    public bool WasClicked { get; private set; }

    public void Init(bool isCorrect)
    {
        IsCorrect = isCorrect;
        WasClicked = !isCorrect;
    }

    /// <summary>Empty: it carries none.</summary>
    public void SetFlag(string text)
    {
        _text.Value = text;
        _flag.Active = text != "";
    }

    public void ShowFlagBounce() => ScaleFlag(1, _config.FlagShowTime);

    public void HideFlagBounce() => ScaleFlag(0, _config.FlagHideTime);

    public void SetDrawOrder(int order) => Object.Get<SortGroup>()!.Order = order;

    public void FireParticles() => _distractionParticles.Play();

    public void Show()
    {
        Object.Active = true;
        Tween.Move(Object, Cloud.ShowPoint, _config.ShowTime);
    }

    public void Hide() => Tween.Move(Object, Cloud.HidePoint, _config.HideTime).Completed += () => Object.Active = false;

    public void MoveToNewCloud(float moveTime) => Tween.Move(Object, Cloud.HidePoint, moveTime);

    public void GrabAttention() => _animator.Trigger(_grabAttentionTrigger);

    public void Bounce() => _animator.Trigger(_bounceTrigger);

    public void Wrong()
    {
        _audioFx.PlayWrongSound();
        _animator.Trigger(_wrongTrigger);
    }

    public void Correct()
    {
        WasClicked = true;
        // On its way it covers no other.
        _area.Enabled = false;
        Bounce();
        Object.Promise(CorrectSequence);
    }

    public void OnPointerDown(Pointer pointer)
    {
        if (_isBlocked)
            return;
        // A second tap before the answer would catch it twice.
        _isBlocked = IsCorrect;
        _eventBus.Send(new FireflyClickBusEvent(IsCorrect, this));
    }

    /// <summary>Out of the jar and away.</summary>
    public async Promise JarExitSequence(SplinePath path)
    {
        _animator.Trigger(_exitJarTrigger);
        await Timeline.Delay(_config.JarIdleAnimationExitTime);
        Tween.Scale(Object, new Vector3(_config.ScaleOnJarExit), _config.JarExitTime).Forget();
        var way = Object.Get<PathMove>()!;
        way.SetPath(path);
        way.MoveTo(1, _config.JarExitTime).Forget();
        await Timeline.Delay(_config.LayerMoveDelay);
        SetDrawOrder(_config.OverJarOrder);
    }

    private async Promise CorrectSequence()
    {
        await Timeline.Delay(_config.CorrectSoundDelay);
        _audioFx.PlayCorrectSound();
        await Timeline.Delay(_config.CorrectJarFlyDelay);
        HideFlagBounce();
        await Tween.Move(Object, Object.Position + _config.HoverDistance * Vector3.UnitY, _config.HoverTime);
        await Timeline.Delay(_config.HoverDelay);

        SetDrawOrder(_config.OverCloudOrder);
        var place = _jar.TakeFireflyIdleTarget();
        Object.MoveTo(place);
        Tween.Scale(Object, new Vector3(_config.ScaleInsideJar), _config.FlyToJarTime).Forget();
        await Tween.Jump(Object, _jar.FireflyTarget.Position, _config.JumpPower, _config.FlyToJarTime);
        Tween.Move(Object, place.Position, _config.FlyToJarCentreTime).Forget();
        _jar.Catch();
        _animator.Trigger(_enterJarTrigger);
    }

    private void ScaleFlag(float scale, float seconds)
    {
        Tween.Kill(_flag);
        Tween.Scale(_flag, new Vector3(scale), seconds);
    }
}
