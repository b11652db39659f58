namespace RodIroze.Games.FindTheSame;

public sealed class SocksSetsConfig : Asset
{
    [FromScene] private List<SockSet> _sets = [];

    public List<SockSet> Sets => _sets;

    /// <summary>None when there is no such set.</summary>
    public Sock? GetRandomSock(string difficulty) => Find(difficulty)?.RandomSock();

    /// <inheritdoc cref="GetRandomSock"/>
    public Sock? GetNextSock(string difficulty) => Find(difficulty)?.NextSock();

    private SockSet? Find(string setId) => _sets.Find(set => set.SetId == setId);
}
