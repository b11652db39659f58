using Quarn.Core.Asyncs;
using Utils.UI.Fade;
using Velko.SoundSystem;

namespace Utils.UI.Window;

/// <summary>Shows a window over the dim, still game and tells what was answered.</summary>
public sealed class WindowResultController
{
    [Inject] private PauseFade _pauseFade;
    [Inject] private ISoundController _soundController;

    public async Promise<T> Show<T>(WindowResult<T> window)
    {
        window.Initialize();
        using var fade = await _pauseFade.Lock().HeldBy(window);
        PlayAudio(window.showSound);
        await window.ShowAnimation();
        var result = await window.AwaitResult();
        PlayAudio(window.hideSound);
        await window.HideAnimation();
        return result;
    }

    public void PlayAudio(AudioModel? audioModel)
    {
        if (audioModel != null)
            _soundController.Play(audioModel);
    }
}
