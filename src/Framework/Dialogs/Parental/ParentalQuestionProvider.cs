using Quarn.Core.Collections;

namespace Quarn.Bootstrap.Dialogs.Parental.Data;

/// <summary>Asks every question once before any comes again, and never the same twice in a row.</summary>
public sealed class ParentalQuestionProvider(ParentalQuestion[] parentalQuestions) : IParentalQuestionProvider
{
    private readonly RandomQueue<ParentalQuestion> _parentalQuestions = new(parentalQuestions);
    private ParentalQuestion? _last;

    public ParentalQuestion GetParentalQuestion()
    {
        var next = _parentalQuestions.Dequeue();
        // The last of one round may be the first of the next.
        if (next == _last && parentalQuestions.Length > 1)
            next = _parentalQuestions.Dequeue();
        return _last = next;
    }
}
