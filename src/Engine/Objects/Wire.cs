using System.Reflection;

namespace Engine;

/// <summary>A call in a scene file that hangs on an event: `click: Door/Open`.</summary>
internal sealed record Wire(EventInfo Event, MethodCall Call)
{
    public void Attach(Component owner)
    {
        (owner.Wires ??= []).Add(this);
        var call = Call.ToAction();
        var raised = Event.EventHandlerType!.GetMethod("Invoke")!.GetParameters();
        Delegate handler = call;
        if (raised.Length > 0)
        {
            // The event's own arguments are dropped.
            var drop = typeof(Dropper).GetMethods().First(method => method.GetParameters().Length == raised.Length && method.Name == nameof(Dropper.Call));
            handler = drop.MakeGenericMethod([.. raised.Select(parameter => parameter.ParameterType)]).CreateDelegate(Event.EventHandlerType, new Dropper(call));
        }
        else if (Event.EventHandlerType != typeof(Action))
        {
            handler = Delegate.CreateDelegate(Event.EventHandlerType, call.Target, call.Method);
        }
        Event.GetAddMethod(nonPublic: true)!.Invoke(owner, [handler]);
    }

    private sealed class Dropper(Action call)
    {
        public void Call<T>(T a) => call();

        public void Call<T, TSecond>(T a, TSecond b) => call();

        public void Call<T, TSecond, TThird>(T a, TSecond b, TThird c) => call();
    }
}
