namespace Quarn.Patterns.EventBus;

public delegate void BusEvent<in T>(T e);
