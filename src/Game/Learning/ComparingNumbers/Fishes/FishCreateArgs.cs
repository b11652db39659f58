namespace RodIroze.Games.ComparingNumbers.Fishes;

/// <param name="Id">Its number in the group, from 0.</param>
/// <param name="Target">Its place.</param>
/// <param name="CallBackAction">Called when the fish is tapped and not counted yet.</param>
/// <param name="FishView">How it looks.</param>
/// <param name="IsLeft">It belongs to the left group.</param>
public readonly record struct FishCreateArgs(string Id, SceneObject Target, Action<IFish> CallBackAction, FishView FishView, bool IsLeft);
