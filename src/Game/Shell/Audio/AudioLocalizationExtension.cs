using Quarn.Audio;
using Quarn.Core.Asyncs;
using Quarn.Localization;

namespace Metagame.Audio;

/// <summary>Speaks lines that every language has its own of, unless somebody speaks already.</summary>
public static class AudioLocalizationExtension
{
    public static async Promise PlayVoiceAsync(this QuarnAudio quarnAudio, LocalizedObject localizedObject)
    {
        if (CanSay(quarnAudio, localizedObject))
            await quarnAudio.PlayVoiceAsync(localizedObject.GetLocalizedInstance<Sound>());
    }

    public static void PlayVoice(this QuarnAudio quarnAudio, LocalizedObject localizedObject)
    {
        if (CanSay(quarnAudio, localizedObject))
            quarnAudio.PlayVoice(localizedObject.GetLocalizedInstance<Sound>());
    }

    private static bool CanSay(QuarnAudio quarnAudio, LocalizedObject localizedObject) =>
        !string.IsNullOrEmpty(localizedObject.mTerm) && !quarnAudio.IsVoiceChannelBusy();
}
