namespace Quarn.Fx.Sprites;

/// <summary>One colour for several materials; an animation may change it.</summary>
public class QuarnMaterialsColor : Component
{
    [FromScene] private Color _color = Color.White;
    [FromScene] private List<Material> _materials = [];
    [FromScene] private string _colorPropertyName = "_Color";

    protected override void OnLateFrame()
    {
        foreach (var material in _materials)
            material.Set(_colorPropertyName, _color);
    }
}
