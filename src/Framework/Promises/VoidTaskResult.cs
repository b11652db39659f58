/*
 * Stands in for T where an AsyncAwaiter<T> has no value to give.
 */
namespace Quarn.Core.Asyncs;

public readonly struct VoidTaskResult
{
    public static readonly VoidTaskResult Empty;
}
