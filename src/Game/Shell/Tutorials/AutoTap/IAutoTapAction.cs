namespace MetaGame.Tutorials;

/// <summary>Something in a menu that can show by itself how it is tapped.</summary>
public interface IAutoTapAction
{
    TutorialTapTarget TapTarget { get; }

    /// <summary>Looks as if a finger rested on it.</summary>
    void Activate();

    /// <summary>The finger has gone without a tap.</summary>
    void Deactivate();

    /// <summary>Does what a tap does.</summary>
    void Run();
}
