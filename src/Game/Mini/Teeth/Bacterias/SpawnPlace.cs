namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>A place behind a tooth, from which somebody looks out.</summary>
public sealed class SpawnPlace : Component
{
    /// <summary>From where it is seen to where it is hidden.</summary>
    [FromScene] public Vector3 offset = new(0, -0.2f, 0);

    /// <summary>What can be spat at from here. None: whatever the one who hides here aims at.</summary>
    [FromScene] public Drawable[] targets = [];

    /// <summary>Hidden at once, and as large as the place is.</summary>
    public void Take(SceneObject bacteria) =>
        (bacteria.Rotation, bacteria.LocalScale, bacteria.Position) = (Object.Rotation, Object.LocalScale, Object.Position + offset);

    public Tween Show(SceneObject bacteria, float duration) => Tween.Move(bacteria, Object.Position, duration);

    public Tween Hide(SceneObject bacteria, float duration) => Tween.Move(bacteria, Object.Position + offset, duration);
}

public sealed class SpawnPlacesRoll : ShuffledRollPool<SpawnPlace>;
