namespace Quarn.Core;

/// <summary>Gives the picture beside it another material while it is enabled.</summary>
[Needs(typeof(Picture))]
public class ImageMaterialReplaceTrigger : Component
{
    [FromScene] private Material _replace;
    private Material _origin;

    protected override void OnCreated() => _origin = Object.Get<Picture>()!.Material;

    protected override void OnEnabled() => Object.Get<Picture>()!.Material = _replace;

    protected override void OnDisabled() => Object.Get<Picture>()?.Material = _origin;
}
