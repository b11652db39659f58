using Utils.Motions.Core.DragDrop.Snapping;

namespace MiniGames.Games.Gingerbread;

/// <summary>The biscuit in one of its shapes.</summary>
public sealed class Gingerbread : Component
{
    /// <summary>The shape: the name of one of the variants.</summary>
    [FromScene] public string id = "";
    [FromScene] public SceneObject[] gingerbreadVariants = [];

    public void ApplyId()
    {
        foreach (var variant in gingerbreadVariants)
            variant.Active = variant.Name == id;
    }

    public void SetId(string value)
    {
        id = value;
        ApplyId();
    }

    public SceneObject? GetView() => Array.Find(gingerbreadVariants, variant => variant.Name == id);

    public T? GetView<T>() where T : class => GetView() is { } view ? view.Get<T>() : null;

    public void InitSnapPoints()
    {
        foreach (var place in Object.FindAll<DragSnappingBase>())
            if (!place.isInitialized)
                place.Init();
    }

    protected override void OnCreated() => ApplyId();
}
