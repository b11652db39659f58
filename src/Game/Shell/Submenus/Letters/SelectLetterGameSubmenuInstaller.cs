namespace Submenus;

/// <inheritdoc/>
public sealed class SelectLetterGameSubmenuInstaller : SelectLetterSubmenuInstaller;
