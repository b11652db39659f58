namespace MiniGames.Games.Teeth;

/// <summary>A tube of toothpaste to choose. It comes when the tubes have hopped to their places.</summary>
public sealed class UIPaste : ReturningThing
{
    [FromScene] public PasteColor pasteColor;

    /// <summary>Where the hand of the hint takes it.</summary>
    [FromScene] public SceneObject tutorialPosition;

    public override void Init()
    {
        base.Init();
        Object.Active = false;
    }
}
