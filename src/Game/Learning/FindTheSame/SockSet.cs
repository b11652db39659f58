namespace RodIroze.Games.FindTheSame;

/// <summary>Socks that hang together in one round, and how hard they are to tell apart.</summary>
public sealed class SockSet
{
    [FromScene] private string _setId = "";
    [FromScene] private List<Sock> _socks = [];
    private int _currentIndex;

    public string SetId => _setId;

    public List<Sock> Socks => _socks;

    /// <summary>One after the other, from where the last call was.</summary>
    public Sock NextSock()
    {
        var sock = _socks[_currentIndex];
        _currentIndex = (_currentIndex + 1) % _socks.Count;
        return sock;
    }

    public Sock RandomSock()
    {
        _currentIndex = Dice.Int(0, _socks.Count);
        return NextSock();
    }
}
