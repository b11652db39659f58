namespace Zuraverov.Common.Characters;

/// <summary>A flower that a friend holds out in one state.</summary>
public sealed class GrubbitFlower() : ShownInState("Flower")
{
    [FromScene] public SceneObject flower;

    protected override void Show() => flower.Active = true;

    protected override void Hide() => flower.Active = false;
}
