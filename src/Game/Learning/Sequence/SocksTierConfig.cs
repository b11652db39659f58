namespace RodIroze.Games.Sequence;

public sealed class SocksTierConfig : Asset
{
    [FromScene] private List<SockTier> _socks = [];

    public List<SockTier> Socks => _socks;

    public Sprite GetSockSprite(string id) =>
        _socks.Find(sock => sock.ID == id)?.Sprite ?? throw new InvalidOperationException($"There is no sock '{id}' in '{AssetName}'");
}
