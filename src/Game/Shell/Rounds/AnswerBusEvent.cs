/// <summary>The child has given a right or a wrong answer. Whoever looks on is glad or shakes their head; after some wrong ones help comes.</summary>
public readonly record struct AnswerBusEvent(bool IsRight);
