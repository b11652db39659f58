/*
 * Puts a second material on a renderer, tweens one float property of it, then puts the first
 * material back. Init must run before the action, because it fills both material fields that
 * OnAction hands to Show.
 */
using Velko.Asyncs;

namespace Utils.Motions.Core.DragDrop.Components.Signals;

/// <summary>Shows the thing in another material for a while, with one value of it running.</summary>
public class DragSignalActionAnimateMaterial : DragSignalAction
{
    private Material _originMaterial, _animateMaterial;

    [FromScene] public Drawable meshRenderer;
    [FromScene] public Material animateMaterial;
    [FromScene] public string propertyName = "_Amount";
    [FromScene] public float startValue, finishValue = 1, duration = 1;

    /// <summary>With the thing's own texture.</summary>
    [FromScene] public bool duplicateMaterial = true;

    public override void Init()
    {
        _originMaterial = meshRenderer.OwnMaterial;
        // Without the copy, the tween writes straight into the material object assigned in the
        // scene.
        _animateMaterial = duplicateMaterial ? animateMaterial.Copy() : animateMaterial;
        if (duplicateMaterial && _originMaterial.Has("_MainTex"))
            _animateMaterial.Set("_MainTex", _originMaterial.Get<Texture>("_MainTex"));
    }

    protected override void OnAction() => Planner.Chain(Object)
        .AddAction(Show, _animateMaterial)
        .AddTween(Run)
        .AddAction(Show, _originMaterial, CommandAttributes.InvokeOnTerminate);

    private void Show(Material material) => meshRenderer.Material = material;

    private Tween Run()
    {
        float value = startValue;
        // Written before the tween starts, because after an earlier run the material still holds
        // the value where that run ended.
        _animateMaterial.Set(propertyName, value);
        return Tween.Float(() => value, next => _animateMaterial.Set(propertyName, value = next), finishValue, duration);
    }
}
