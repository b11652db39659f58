using Velko.Asyncs.Internal;

namespace Velko.Asyncs;

/// <summary>Chain steps that make a tween and wait until it no longer plays. Ending the chain kills it where it stands.</summary>
public static class TweenExtension
{
    public static AsyncChain AddTween(this AsyncChain chain, Func<Tween> command) => chain.AddFunc(() => new AsyncStateTween(command()));

    public static AsyncChain AddTween<T>(this AsyncChain chain, Func<T, Tween> command, T args) => chain.AddTween(() => command(args));

    public static AsyncChain AddTween<T1, T2>(this AsyncChain chain, Func<T1, T2, Tween> command, T1 args1, T2 args2) =>
        chain.AddTween(() => command(args1, args2));

    public static AsyncChain AddTween<T1, T2, T3>(this AsyncChain chain, Func<T1, T2, T3, Tween> command, T1 args1, T2 args2, T3 args3) =>
        chain.AddTween(() => command(args1, args2, args3));

    public static AsyncChain JoinTween(this AsyncChain chain, Func<Tween> command) => chain.JoinFunc(() => new AsyncStateTween(command()));

    public static AsyncChain JoinTween<T>(this AsyncChain chain, Func<T, Tween> command, T args) => chain.JoinTween(() => command(args));

    public static AsyncChain JoinTween<T1, T2>(this AsyncChain chain, Func<T1, T2, Tween> command, T1 args1, T2 args2) =>
        chain.JoinTween(() => command(args1, args2));

    public static AsyncChain JoinTween<T1, T2, T3>(this AsyncChain chain, Func<T1, T2, T3, Tween> command, T1 args1, T2 args2, T3 args3) =>
        chain.JoinTween(() => command(args1, args2, args3));
}
