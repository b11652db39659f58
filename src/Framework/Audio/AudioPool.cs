namespace Quarn.Audio;

/// <summary>Speakers that are used again and again. There are as many as ever played at once.</summary>
public class AudioPool(SceneObject root, Speaker prototype)
{
    private readonly Queue<Speaker> _pool = new();

    public Speaker GetAudioSource() => _pool.TryDequeue(out var free) ? free : SceneObject.Copy(prototype, root);

    public void ReturnAudioSource(Speaker source) => _pool.Enqueue(source);
}
