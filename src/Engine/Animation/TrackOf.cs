namespace Engine;

internal sealed class Track<T>(float[] times, T[] values, Ease ease) : Track
{
    public override float Length => times[^1];

    public T At(float seconds)
    {
        int next = 0;
        while (next < times.Length && times[next] <= seconds)
            next++;
        if (next == 0)
            return values[0];
        if (next == times.Length)
            return values[^1];
        float share = (seconds - times[next - 1]) / (times[next] - times[next - 1]);
        return Mixing<T>.Between(values[next - 1], values[next], ease.At(share));
    }
}
