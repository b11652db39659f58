using CoreUtils.Core;
using Velko.Asyncs;

namespace Utils.Core;

/// <summary>A step that takes time.</summary>
public abstract class ApplyAsyncAction : ApplyAction
{
    public override void Apply() => ApplyAsync();

    public abstract AsyncChain ApplyAsync();
}
