namespace Quarn.Controls.Layout;

/// <summary>Size of the whole screen in the world, and how much of the world a reference pixel and a picture drawn at 100 px a unit take.</summary>
public readonly record struct BuildLayoutArgs(Vector2 Size, float AnchorsScale, float ItemsScale);

public readonly record struct BuildLayoutScaleArgs(float ItemsScale);

public readonly record struct LateUpdateLayoutArgs(float DeltaTime, float Scale, float ItemsScale);

public readonly record struct FixedUpdateLayoutArgs(float Scale);

public readonly record struct InitLayoutArgs;
