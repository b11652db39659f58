namespace MiniGames.Games.Hexagons;

/// <summary>A book with the alphabet. The letter that is looked for stands out.</summary>
public sealed class HexagonHelpController : Component
{
    [FromScene] private Button openButton;
    [FromScene] private Button[] closeButtons = [];
    [FromScene] private Animator animator;
    [FromScene] private string openTrigger = "Open";
    [FromScene] private string closeTrigger = "Close";
    [FromScene] private string enabledParameter = "Enabled";
    [FromScene] private Text textMesh;

    /// <summary>The tile behind the letter.</summary>
    [FromScene] private SceneObject _mark;
    [FromScene] private Color _doneColor = Color.Parse("#B9A6DC");
    [FromScene] private Color _correctColor = Color.White;
    [FromScene] private int _columns = 9;
    [FromScene] private Vector2 _step = new(1.74f, 2.08f);
    [Inject] private HexagonsConfigsProvider _configsProvider;

    public void SetHelp(char value)
    {
        var chars = _configsProvider.CurrentCharsOrder.Parse(_configsProvider.CurrentCharSet);
        textMesh.Value = string.Concat(chars);
        int correct = chars.IndexOf(value), rows = (chars.Count + _columns - 1) / _columns;
        _mark.Active = correct >= 0;
        for (int i = 0; i < chars.Count; i++)
        {
            var place = new Vector2(i % _columns - (_columns - 1) / 2f, (rows - 1) / 2f - i / _columns) * _step;
            var glyph = textMesh[i];
            glyph.Offset = new Vector3(place - glyph.Box.Center, 0);
            glyph.Color = i < correct ? _doneColor : i == correct ? _correctColor : textMesh.Color;
            if (i == correct)
                _mark.LocalPosition = new Vector3(place, 0);
        }
    }

    public void SetEnabled(bool value) => animator.Set(enabledParameter, value);

    protected override void OnCreated()
    {
        openButton.Click += () => Turn(openTrigger);
        foreach (var button in closeButtons)
            button.Click += () => Turn(closeTrigger);
    }

    private void Turn(string trigger)
    {
        animator.Reset(openTrigger);
        animator.Reset(closeTrigger);
        animator.Trigger(trigger);
    }
}
