namespace Quarn.Controls.Layout;

public delegate void LayoutPointerEvent(LayoutPointerEventArgs args);

/// <summary>The rectangle that was touched, and the finger.</summary>
public readonly record struct LayoutPointerEventArgs(LayoutRect LayoutRect, Pointer EventData);
