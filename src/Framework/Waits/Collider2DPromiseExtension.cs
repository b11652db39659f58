namespace Quarn.Core.Asyncs;

public static class Collider2DPromiseExtension
{
    /// <summary>The next click on the area's object.</summary>
    public static Promise WaitClick(this Area collider) =>
        collider.GetOrAddComponent<QuarnAsyncCollider2DPointerClickHandlerProxy>().AddPromise();
}
