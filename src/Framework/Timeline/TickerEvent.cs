namespace Quarn.Core.Asyncs;

public delegate void TickerEvent(Ticker sender, TickerEventArgs e);
