namespace RodIroze.Games.DrawSymbol;

public sealed class LetterPictureSliceCheck : LetterPictureRotateCheck;
