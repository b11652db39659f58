namespace Utils.Timeline;

public delegate void TimerEvent(Timer sender, TimerEventArgs args);

public class TimerEventArgs;
