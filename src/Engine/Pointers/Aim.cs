namespace Engine;

/// <summary>Decides which of all things under a pointer is meant: what the player sees on top.</summary>
internal static class Aim
{
    private static readonly List<Hit> s_hits = [];

    /// <summary>The topmost hit that isn't looked through.</summary>
    public static Hit Best(Pointer pointer, Func<SceneObject, bool>? isThrough, out Camera? camera)
    {
        Hit best = default;
        Raycaster? bestCaster = null;
        for (int i = 0; i < Raycaster.Live.Count; i++)
        {
            var caster = Raycaster.Live[i];
            s_hits.Clear();
            try
            {
                caster.Cast(pointer, s_hits);
            }
            catch (Exception error)
            {
                Log.Error(error, caster);
            }
            foreach (var hit in s_hits)
            {
                if (!hit.Object.Exists() || isThrough?.Invoke(hit.Object) == true)
                    continue;
                if (bestCaster != null && !IsAbove(hit, caster, best, bestCaster))
                    continue;
                (best, bestCaster) = (hit, caster);
            }
        }
        camera = bestCaster?.Eye;
        return best;
    }

    private static bool IsAbove(in Hit hit, Raycaster caster, in Hit other, Raycaster otherCaster)
    {
        if (caster.Rank == 0 || otherCaster.Rank == 0)
            return caster.Rank > otherCaster.Rank;
        int cameras = (caster.Eye?.Order ?? 0).CompareTo(otherCaster.Eye?.Order ?? 0);
        if (cameras != 0)
            return cameras > 0;
        if (caster.Rank != otherCaster.Rank)
            return caster.Rank > otherCaster.Rank;
        // Solid things hide what lies behind them.
        if (caster is ColliderRaycaster && otherCaster is ColliderRaycaster && MathF.Abs(hit.Distance - other.Distance) > DrawOrder.DepthStep)
            return hit.Distance < other.Distance;
        return hit.Part is { } part && other.Part is { } otherPart && DrawOrder.Compare(part, otherPart, caster.Eye?.Object.Forward ?? Vector3.UnitZ) > 0;
    }
}
