using Quarn.Core.Collections;

namespace RodIroze.Games.ComparingNumbers;

/// <summary>Deals the signs anew for each round, and lets only one be dragged at a time.</summary>
public sealed class SignController : Component
{
    [FromScene] private List<Sign> _signs;
    [FromScene] private List<string> _symbols;

    public void Reshuffle()
    {
        var symbols = new RandomQueue<string>(_symbols);
        foreach (var sign in _signs)
            sign.Init(symbols.Dequeue());
        ActivateSigns();
    }

    /// <summary>The sign with this text; none when nobody has it.</summary>
    public SceneObject? GetCorrectSignTransform(string id) => _signs.Find(sign => sign.GetId() == id)?.Object;

    public void EnableSigns(bool value) => _signs.ForEach(sign => sign.IsBlocked = !value);

    public void ActivateSigns() => _signs.ForEach(sign => sign.SetTouchable(true));

    public void DeactivateSigns(Sign except)
    {
        foreach (var sign in _signs)
            if (sign != except)
                sign.SetTouchable(false);
    }
}
