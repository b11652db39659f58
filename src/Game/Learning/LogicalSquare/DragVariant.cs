namespace RodIroze.Games.LogicalSquare;

/// <summary>A place of the tray. There is always one more figure of its kind.</summary>
public sealed class DragVariant : Component
{
    private Combination _combination;
    private LogicalSquareDragPart _figure;

    public string Id => _combination.ID;

    public void Init(Combination combination, LogicalSquareDragPart template)
    {
        _combination = combination;
        CreateFigure(template);
    }

    public void CreateFigure(LogicalSquareDragPart template)
    {
        _figure = SceneObject.Copy(template, Object);
        _figure.Init(_combination);
    }

    public void Show() => _figure.Show();

    public void ShowImmediately() => _figure.ShowImmediately();

    public void ServeTo(SceneObject mouth) => _figure.ServeTo(mouth);

    public void Bounce() => _figure.Bounce();
}
