using System.Collections;

namespace Velko.Asyncs.Internal;

public sealed class AsyncStateCoroutine(IEnumerator? coroutine) : AsyncState
{
    private IEnumerator? _enumerator = coroutine;

    public override void Update() => isComplete = _enumerator?.MoveNext() != true;

    public override void Terminate() => _enumerator = null;
}
