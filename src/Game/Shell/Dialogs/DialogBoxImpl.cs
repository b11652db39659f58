using Quarn.Core;
using Quarn.Core.Asyncs;
using Velko.Asyncs;
using Velko.SoundSystem;

namespace Utils.UI.Dialogs;

/// <summary>One panel with a text and buttons. It plays while the game stands still.</summary>
public sealed class DialogBoxImpl : Component
{
    [FromScene] private SceneObject background;
    [FromScene] private Text message;
    [FromScene] private DialogBoxButton[] buttons = [];
    [FromScene] private float upScaleFactor = 1.2f;
    [FromScene] private float upScaleDuration = 0.15f;
    [FromScene] private float scaleDuration = 0.15f;
    [FromScene] private float buttonsDelay = 0.1f;
    [FromScene] private float hideDelay = 0.3f;
    [FromScene] private AudioModel? showSound;
    [FromScene] private AudioModel? hideSound;
    [Inject] private ISoundController _soundController;
    private Vector3 _backgroundOriginScale;
    private DialogBoxButton? selectedButton;

    /// <summary>It stands, and takes answers from now on.</summary>
    public event Action? onShow;

    internal IReadOnlyList<DialogBoxButton> Buttons => buttons;

    /// <summary>None when the scene has changed meanwhile.</summary>
    public async Promise<DialogBoxButton?> ShowDialog(string text)
    {
        Object.Active = true;
        // Also when nobody waits for the answer any more.
        using var open = await new DisposableCallback(Close).HeldBy(this);
        message.Value = text;
        selectedButton = null;
        await Planner.Chain(Object).AddPromise(AskAsync);
        return selectedButton;
    }

    protected override void OnCreated()
    {
        _backgroundOriginScale = background.LocalScale;
        foreach (var button in buttons)
            button.onClick += sender => selectedButton = sender;
    }

    private async Promise AskAsync()
    {
        SetInteractive(false);
        background.LocalScale = Vector3.Zero;
        foreach (var button in buttons)
            button.SetInitScale();
        Play(showSound);
        await Tween.Scale(background, _backgroundOriginScale * upScaleFactor, upScaleDuration).Unscaled().ToPromise();
        Tween.Scale(background, _backgroundOriginScale, scaleDuration).Unscaled().Forget();
        await Together((button, i) => Tween.Line().Wait(i * buttonsDelay).Then(button.ShowTween())).ToPromise();

        onShow?.Invoke();
        SetInteractive(true);
        while (selectedButton == null)
            await Promise.Yield();

        SetInteractive(false);
        await Together((button, _) => Tween.Line().Wait(hideDelay).Then(button.HideTween())).ToPromise();
        Play(hideSound);
        await Tween.Scale(background, Vector3.Zero, upScaleDuration).Unscaled().ToPromise();
    }

    private void Close()
    {
        SetInteractive(false);
        Object.Active = false;
    }

    private void SetInteractive(bool value)
    {
        foreach (var button in buttons)
            button.Interactive = value;
    }

    private Tween Together(Func<DialogBoxButton, int, Tween> make)
    {
        var all = Tween.Line().Unscaled();
        for (int i = 0; i < buttons.Length; i++)
            all.With(make(buttons[i], i));
        return all;
    }

    private void Play(AudioModel? sound)
    {
        if (sound != null)
            _soundController.Play(sound);
    }
}
