namespace QuarnStates.Conditions;

/// <summary>A question with yes or no, to be plugged in by scene files.</summary>
public abstract class QuarnCondition : Component
{
    public bool Check() => OnCheck();

    protected abstract bool OnCheck();
}

public class QuarnConditionAnd : QuarnCondition
{
    /// <summary>When there are no conditions.</summary>
    [FromScene] public bool emptyResult = true;
    [FromScene] public QuarnCondition[] conditions = [];

    protected override bool OnCheck() => conditions.Length == 0 ? emptyResult : Array.TrueForAll(conditions, condition => condition.Check());
}

public class QuarnConditionOr : QuarnCondition
{
    /// <inheritdoc cref="QuarnConditionAnd.emptyResult"/>
    [FromScene] public bool emptyResult;
    [FromScene] public QuarnCondition[] conditions = [];

    protected override bool OnCheck() => conditions.Length == 0 ? emptyResult : Array.Exists(conditions, condition => condition.Check());
}
