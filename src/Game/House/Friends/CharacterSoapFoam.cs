namespace Zuraverov.Common.Characters;

/// <summary>What soap leaves on a friend, patch by patch, until it is washed off.</summary>
public sealed class CharacterSoapFoam : Component
{
    [FromScene] private SceneObject[] _patches = [];
    [FromScene] private float _growSeconds = 0.25f;

    public void Add()
    {
        if (Array.FindAll(_patches, patch => !patch.Active) is not { Length: > 0 } free)
            return;
        var patch = free[Dice.Int(0, free.Length)];
        patch.Active = true;
        patch.LocalScale = Vector3.Zero;
        Tween.Scale(patch, Vector3.One, _growSeconds);
    }

    public void Clear() => Array.ForEach(_patches, patch => patch.Active = false);
}
