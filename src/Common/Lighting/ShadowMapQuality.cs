namespace Utils.Lighting;

/// <summary>The side of a shadow map in pixels.</summary>
public enum ShadowMapQuality { Quality256 = 256, Quality512 = 512, Quality1024 = 1024 }
