using Quarn.Core;
using QuarnUser;

namespace Metagame;

/// <summary>The parents' choice of what may sound. Loading and saving apply it.</summary>
public class SettingsUserObject : LocalUserModel<SettingsModel>
{
    [FromScene] private Mixer _mixer;
    [FromScene] private string _musicParameter = "VolumeMusic";
    [FromScene] private string _soundParameter = "VolumeFx";
    [FromScene] private string _uiParameter = "VolumeUI";

    // Decibels, silence and normal.
    [FromScene] private RangeFloat _soundRange = new(-80, 0);
    [FromScene] private RangeFloat _musicRange = new(-80, -10);

    public void Apply()
    {
        _mixer.Set(_musicParameter, model.muteMusic ? _musicRange.min : _musicRange.max);
        float sound = model.muteSound ? _soundRange.min : _soundRange.max;
        _mixer.Set(_soundParameter, sound);
        _mixer.Set(_uiParameter, sound);
    }

    protected override void DidLoad() => Apply();

    protected override void WillSave() => Apply();
}
