namespace Utils.Shadows.ShadowMaps;

/// <summary>Sends the camera's whole picture through a material.</summary>
public sealed class ShadowMapPostEffect : Component
{
    [FromScene] private Camera _camera;
    [FromScene] private Material _postEffectMaterial;

    protected override void OnEnabled() => _camera.Drawn += Change;

    protected override void OnDisabled() => _camera.Drawn -= Change;

    private void Change(Texture from, Texture to) => Drawing.Copy(from, to, _postEffectMaterial);
}
