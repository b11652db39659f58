using Quarn.Audio;
using Quarn.Core.Asyncs;
using Quarn.Localization;

namespace Metagame.Audio;

/// <summary>Speaks lines that every language has its own of.</summary>
public static class AudioLocalizationExtension
{
    public static void Say(this QuarnAudio quarnAudio, Term line)
    {
        var voice = Terms.Asset<Sound>(line.Name);
        if (voice == null)
            Log.Error($"Nobody says '{line.Name}' in the language {Terms.Language}", quarnAudio);
        else
            quarnAudio.PlayVoice(voice);
    }

    /// <summary>Ends when nobody speaks any more.</summary>
    public static async Promise WaitForVoiceAsync(this QuarnAudio quarnAudio)
    {
        while (quarnAudio.IsVoiceChannelBusy())
            await Timeline.SkipFrame();
    }

    /// <summary>For a new question: the praise for the last answer may still wait for its turn.</summary>
    public static async Promise WaitForSilenceAsync(this QuarnAudio quarnAudio, float pause = 0.15f)
    {
        // In real time: a hand that waits for this line may have stopped the game's.
        for (float silence = 0; silence < pause; silence = quarnAudio.IsVoiceChannelBusy() ? 0 : silence + Clock.RealDelta)
        {
            quarnAudio.AnnounceVoice();
            await Timeline.SkipFrame();
        }
    }

    /// <summary>Unless somebody speaks already.</summary>
    public static async Promise PlayVoiceAsync(this QuarnAudio quarnAudio, LocalizedObject localizedObject)
    {
        if (CanSay(quarnAudio, localizedObject))
            await quarnAudio.PlayVoiceAsync(localizedObject.GetLocalizedInstance<Sound>());
    }

    /// <inheritdoc cref="PlayVoiceAsync"/>
    public static void PlayVoice(this QuarnAudio quarnAudio, LocalizedObject localizedObject)
    {
        if (CanSay(quarnAudio, localizedObject))
            quarnAudio.PlayVoice(localizedObject.GetLocalizedInstance<Sound>());
    }

    private static bool CanSay(QuarnAudio quarnAudio, LocalizedObject localizedObject) =>
        !string.IsNullOrEmpty(localizedObject.mTerm) && !quarnAudio.IsVoiceChannelBusy();
}
