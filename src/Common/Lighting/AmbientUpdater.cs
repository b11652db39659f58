namespace Utils.Lighting;

/// <summary>The light of a whole scene, to be changed by one colour. What is drawn with the material `lit` follows.</summary>
public sealed class AmbientUpdater : Component
{
    private const string GlobalTint = "_GlobalTint";

    /// <summary>Its alpha is the strength: at 0.5 the light has just this colour.</summary>
    [FromScene] public Color ambientLight = Color.White;
    [FromScene] public Color fogColor = Color.White;
    [FromScene] public bool updateAmbient = true;
    [FromScene] public bool updateFogColor;

    // After everybody who may change it in this frame.
    protected override void OnLateFrame()
    {
        var light = ambientLight;
        if (updateAmbient)
            Drawing.Ambient = new Color(light.R * 2 * light.A, light.G * 2 * light.A, light.B * 2 * light.A, 2 * light.A);
        Drawing.Set(GlobalTint, new Vector4(light.R, light.G, light.B, 1));
        if (updateFogColor)
            Drawing.Fog = fogColor;
    }

    protected override void OnDestroyed() => Drawing.Set(GlobalTint, Vector4.One);
}
