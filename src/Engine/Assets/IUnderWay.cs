namespace Engine;

/// <summary>Looked after once a frame until it is done.</summary>
internal interface IUnderWay
{
    bool IsDone { get; }

    /// <summary>What other threads do for it.</summary>
    Task Making { get; }

    /// <param name="waits">It has to be done now.</param>
    void Advance(bool waits);
}
