using Velko.SoundSystem;

namespace MiniGames.Games.Quarn;

public enum AudioName
{
    PopUpAppear,
    Progress,
    PopUpHide,
    EnemyAppear,
    EnemyShowLaser,
    EnemyDestroyed,
    EnemyAttack,
    CometAppear,
    PlayerDamaged,
    ShieldReflectProjectile,
    ShieldReflectComet,
    ShieldReflectRemedy,
    ShieldMovement,
    WinGame,
}

/// <summary>All sounds of the space game in one table.</summary>
public sealed class SoundLibrary : Asset
{
    [FromScene] private Audio[] _data = [];

    public AudioModel? GetSound(AudioName name) => Array.Find(_data, audio => audio.name == name)?.model;
}

public sealed class Audio
{
    [FromScene] public AudioName name;
    [FromScene] public AudioModel model;
}

/// <summary>Plays them. What the table leaves out is silent.</summary>
public sealed class QuarnSoundController(ISoundController soundController, SoundLibrary soundLibrary)
{
    public void Play(AudioName name) => soundController.Play(soundLibrary.GetSound(name));
}
