using Metagame;

namespace GamesStartScene.Settings;

/// <summary>The switches for sounds and music.</summary>
public sealed class AudioSettings : Component
{
    [FromScene] private SettingsToggleButton _audio;
    [FromScene] private SettingsToggleButton _music;
    [Inject] private SettingsUserObject _settings;

    protected override void OnCreated()
    {
        _settings.Load();
        _audio.Checked = !_settings.model.muteSound;
        _music.Checked = !_settings.model.muteMusic;
        _audio.CheckedChanged += () =>
        {
            _settings.model.muteSound = !_audio.Checked;
            // Also makes it heard.
            _settings.Save();
        };
        _music.CheckedChanged += () =>
        {
            _settings.model.muteMusic = !_music.Checked;
            _settings.Save();
        };
    }
}
