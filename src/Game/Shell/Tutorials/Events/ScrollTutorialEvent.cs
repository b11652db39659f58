namespace Metagame.Tutorials.Events;

/// <summary>The menu glides past once and then opens one of its submenus.</summary>
/// <param name="Action">Opens a submenu, behind a cover.</param>
/// <param name="Pause">Game time stands still until the hand goes.</param>
public sealed record ScrollTutorialEvent(Action<string, string> Action, bool Pause = false);
