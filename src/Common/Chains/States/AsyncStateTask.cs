namespace Velko.Asyncs.Internal;

/// <summary>The task goes on when the chain ends.</summary>
public sealed class AsyncStateTask(Task task) : AsyncState
{
    public override void Update()
    {
        isComplete = task.IsCompleted;
        // Nobody else would hear of it.
        if (task.Exception != null)
            Log.Error(task.Exception);
    }

    public override void Terminate() { }
}
