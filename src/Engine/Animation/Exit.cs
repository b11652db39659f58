namespace Engine;

/// <summary>The way to another state, taken when all conditions hold, with a blend of so many seconds.</summary>
internal sealed record Exit(int To, Condition[] When, float Blend, Ease Ease);
