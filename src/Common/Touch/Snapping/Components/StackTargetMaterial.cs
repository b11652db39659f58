using Quarn.Localization;
using Zuraverov.Config;

namespace Utils.Motions.Core.DragDrop.Snapping.Components;

/// <summary>Shows by another material that nothing rests on the pile.</summary>
public class StackTargetMaterial : SnappingComponent
{
    private readonly List<ZuraVerovMaterialBinding> _materials = [];
    private DragSnappingStack _stack;
    private bool? _isEmpty;

    [FromScene] public Drawable[] meshRenderers = [];
    [FromScene] public Material emptyStackMaterial;
    [FromScene] public MeshState filledState = new(), emptyState = new();

    public override void Init()
    {
        foreach (var part in meshRenderers)
        {
            _materials.Add(new ZuraVerovMaterialBinding(part, emptyStackMaterial, null));
            part.Object.Get<MeshRendererMaterialTextureLocalization>()?.OnModifyLocalization();
        }
        _stack = Object.Get<DragSnappingStack>()!;
        _stack.onSnappingApply += (_, _) => Check();
        _stack.onAddEntry += (_, _) => Check();
        _stack.onRemoveEntry += (_, _) => Check();
        Check();
    }

    private void Check()
    {
        bool isEmpty = _stack.HasOnlyDragsAndMoves();
        if (_isEmpty == isEmpty)
            return;
        _isEmpty = isEmpty;
        foreach (var binding in _materials)
        {
            binding.renderer.Materials = isEmpty ? binding.lockedMaterials : binding.originMaterials;
            binding.renderer.Enabled = (isEmpty ? emptyState : filledState).isActive;
        }
    }
}

public class MeshState
{
    public bool isActive = true;
}
