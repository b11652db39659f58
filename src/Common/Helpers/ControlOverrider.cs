using Quarn.Controls;

namespace Utils;

/// <summary>Fades a panel as an animated picture fades.</summary>
public class ControlOverrider : Component
{
    [FromScene] private Picture _spriteRenderer;
    [FromScene] private Control _control;

    protected override void OnLateFrame() => _control.Blend = _spriteRenderer.Color.A;
}
