namespace RodIroze.Games.FindTheSame;

/// <summary>The child has tapped a sock.</summary>
public readonly record struct FindTheSameBusEvent(TapSock Sock);
