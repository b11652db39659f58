namespace Zuraverov.Guestroom;

/// <summary>A record for the gramophone.</summary>
public sealed class Record : Component
{
    /// <summary>A track of the music service.</summary>
    [FromScene] public string music;
}
