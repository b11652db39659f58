using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Gingerbread;

/// <summary>The green button: enough of this, go on.</summary>
public sealed class UIButtonComplete : Component
{
    private readonly AsyncTrigger _trigger = new();

    [FromScene] public Button button;
    [FromScene] public string propertyNameVisible = "Visible";
    [FromScene] public AudioModel? tapSound;
    [FromScene] private Animator _animator;
    [Inject] private ISoundController _soundController;

    public void Show() => _animator.Set(propertyNameVisible, true);

    public void Hide() => _animator.Set(propertyNameVisible, false);

    /// <summary>Ends at the next tap.</summary>
    public AsyncState TriggerClick() => _trigger.AddTrigger();

    protected override void OnCreated() => button.Click += ButtonOnClick;

    private void ButtonOnClick()
    {
        _soundController.Play(tapSound);
        _trigger.Complete();
    }
}
