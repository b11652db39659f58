namespace Quarn.Game.LearnWrite;

/// <summary>Which letter or digit it is; letters are capital.</summary>
public sealed class WriteTargetName : Component
{
    [FromScene] private string _name = "";

    public string Name => _name;
}
