namespace Quarn.Core.Asyncs;

public sealed class TickerEventArgs;
