using Quarn.Audio;

namespace Submenus;

/// <summary>The sounds that the smaller menus share.</summary>
public sealed class SubmenusFx : Component
{
    [FromScene] private Sound _buttonClickSound;
    [Inject] private QuarnAudio _quarnAudio;

    public void ButtonClick() => _quarnAudio.PlayFx(_buttonClickSound);
}
