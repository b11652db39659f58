using System.Collections;
using Quarn.Core.Asyncs;
using Velko.Asyncs.Internal;

namespace Velko.Asyncs;

// The steps. `Add` puts a new one at the end, `Join` runs beside the last one that hasn't started.
public sealed partial class AsyncChain
{
    public AsyncChain AddAction(Action action, CommandAttributes attributes = CommandAttributes.None) =>
        AddCommand(new AsyncCommand(() =>
        {
            action();
            return Empty();
        }, attributes));

    public AsyncChain AddAction<T>(Action<T> action, T args, CommandAttributes attributes = CommandAttributes.None) =>
        AddAction(() => action(args), attributes);

    public AsyncChain AddAction<T1, T2>(Action<T1, T2> action, T1 args1, T2 args2, CommandAttributes attributes = CommandAttributes.None) =>
        AddAction(() => action(args1, args2), attributes);

    public AsyncChain AddAction<T1, T2, T3>(Action<T1, T2, T3> action, T1 args1, T2 args2, T3 args3,
        CommandAttributes attributes = CommandAttributes.None) => AddAction(() => action(args1, args2, args3), attributes);

    /// <summary>Calls the function when the step starts, and waits for what it returns: a state, another chain or nothing.</summary>
    public AsyncChain AddFunc(Func<AsyncState?> action) => AddCommand(new AsyncCommand(action));

    public AsyncChain AddFunc<T>(Func<T, AsyncState?> action, T args) => AddFunc(() => action(args));

    public AsyncChain AddFunc<T1, T2>(Func<T1, T2, AsyncState?> action, T1 args1, T2 args2) => AddFunc(() => action(args1, args2));

    public AsyncChain AddFunc<T1, T2, T3>(Func<T1, T2, T3, AsyncState?> action, T1 args1, T2 args2, T3 args3) =>
        AddFunc(() => action(args1, args2, args3));

    public AsyncChain JoinFunc(Func<AsyncState?> action) => JoinCommand(new AsyncCommand(action));

    public AsyncChain JoinFunc<T>(Func<T, AsyncState?> action, T args) => JoinFunc(() => action(args));

    public AsyncChain JoinFunc<T1, T2>(Func<T1, T2, AsyncState?> action, T1 args1, T2 args2) => JoinFunc(() => action(args1, args2));

    /// <summary>A step that is written as an async method. Ending the chain ends it too.</summary>
    public AsyncChain AddPromise(Func<Promise> command) => AddFunc(() => new AsyncStatePromise(command));

    public AsyncChain AddPromise<T>(Func<T, Promise> command, T args) => AddPromise(() => command(args));

    /// <summary>Ending the chain doesn't end the task.</summary>
    public AsyncChain AddTask(Func<Task> command) => AddFunc(() => FromTask(command()));

    public AsyncChain AddTask<T>(Func<T, Task> command, T args) => AddTask(() => command(args));

    public AsyncChain AddTask<T1, T2>(Func<T1, T2, Task> command, T1 args1, T2 args2) => AddTask(() => command(args1, args2));

    public AsyncChain AddTask<T1, T2, T3>(Func<T1, T2, T3, Task> command, T1 args1, T2 args2, T3 args3) =>
        AddTask(() => command(args1, args2, args3));

    public AsyncChain JoinTask(Func<Task> command) => JoinFunc(() => FromTask(command()));

    public AsyncChain JoinTask<T>(Func<T, Task> command, T args) => JoinTask(() => command(args));

    public AsyncChain JoinTask<T1, T2>(Func<T1, T2, Task> command, T1 args1, T2 args2) => JoinTask(() => command(args1, args2));

    public AsyncChain JoinTask<T1, T2, T3>(Func<T1, T2, T3, Task> command, T1 args1, T2 args2, T3 args3) =>
        JoinTask(() => command(args1, args2, args3));

    /// <summary>`independent`: goes on while the game's time stands still.</summary>
    public AsyncChain AddTimeout(float time, bool independent = false) => AddState(FromTimer(time, independent));

    public AsyncChain JoinTimeout(float time, bool independent = false) => JoinState(FromTimer(time, independent));

    /// <summary>The frame in which the step starts counts, so one frame is none.</summary>
    public AsyncChain SkipFrames(int count) => AddState(FromFrames(count));

    /// <summary>Asks once a frame, until the info is marked complete.</summary>
    public AsyncChain AddAwait(Action<AsyncStateInfo> awaitFunc) => AddState(FromAwait(awaitFunc));

    public AsyncChain AddAwait<T>(Action<T, AsyncStateInfo> awaitFunc, T args) => AddState(FromAwait(awaitFunc, args));

    public AsyncChain JoinAwait(Action<AsyncStateInfo> awaitFunc) => JoinState(FromAwait(awaitFunc));

    public AsyncChain AddAsyncOperation(Func<Operation> asyncFunc) => AddState(FromAsyncOperation(asyncFunc));

    public AsyncChain AddAsyncOperation<T>(Func<T, Operation> asyncFunc, T args) => AddState(FromAsyncOperation(asyncFunc, args));

    public AsyncChain JoinAsyncOperation(Func<Operation> asyncFunc) => JoinState(FromAsyncOperation(asyncFunc));

    public AsyncChain JoinAsyncOperation<T>(Func<T, Operation> asyncFunc, T args) => JoinState(FromAsyncOperation(asyncFunc, args));

    /// <summary>One step of the enumerator a frame, whatever it yields.</summary>
    public AsyncChain AddCoroutine(IEnumerator coroutine) => AddState(new AsyncStateCoroutine(coroutine));

    public AsyncChain AddEmpty() => AddState(Empty());

    /// <summary>Goes no further until it is terminated.</summary>
    public AsyncChain AddNever() => AddState(Never());

    private AsyncChain AddState(AsyncState state) => AddCommand(new AsyncCommand(() => state));

    private AsyncChain JoinState(AsyncState state) => JoinCommand(new AsyncCommand(() => state));
}
