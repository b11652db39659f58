namespace Velko.UI;

/// <summary>An empty file whose name stands for a kind of popup.</summary>
public sealed class PopupType : Asset;
