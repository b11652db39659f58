namespace MiniGames.Games.Gingerbread;

/// <summary>A small biscuit with the pattern that it stands for.</summary>
public sealed class UITogglePattern : Component
{
    [FromScene] public Picture patternImage;
    [FromScene] public PatternModel pattern;
    [FromScene] public Gingerbread gingerbread;
    [FromScene] private Toggle _toggle;

    /// <summary>On which layer it is piped; the step says it.</summary>
    public int channel { get; set; }

    protected override void OnCreated()
    {
        _toggle.Changed += ValueChanged;
        pattern.ApplyToImage(patternImage);
    }

    private void ValueChanged(bool value)
    {
        if (value && gingerbread.GetView<GingerbreadView>() is { } view)
            view.ApplyPattern(channel, pattern);
    }
}
