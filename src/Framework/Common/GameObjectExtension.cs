namespace Quarn.Core;

public static class GameObjectExtension
{
    public static T GetOrAddComponent<T>(this SceneObject it) where T : Component => it.Get<T>() ?? it.Add<T>();

    /// <summary>For what a pool hands out again: a card that went back face up must not come out so.</summary>
    public static void BeginAnew(this SceneObject it)
    {
        foreach (var animator in it.FindAll<Animator>(inactive: true))
            animator.BeginAnew();
    }
}
