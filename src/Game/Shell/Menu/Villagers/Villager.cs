using Metagame.Audio;

namespace GamesStartScene;

/// <summary>Lives in the village and leads nowhere: a tap makes it laugh and play its trick.</summary>
public sealed class Villager : Component, IClickable
{
    [FromScene] private Animator _animator;
    [FromScene] private string _trick = "Run";
    [FromScene] private Sound _cry;
    [FromScene] private Speaker _speaker;
    [FromScene] private VoiceLine _words;

    public void OnPointerClick(Pointer pointer)
    {
        _animator.Trigger(_trick);
        _speaker.PlayOnce(_cry);
        _words.Say();
    }
}
