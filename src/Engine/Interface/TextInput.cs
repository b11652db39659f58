using System.Globalization;

namespace Engine;

/// <summary>A line or more that a grown-up types. The text beside or below it shows them.</summary>
public class TextInput : Component, IClickable
{
    private const int Most = 2000;

    private static TextInput? s_active;

    private string _value = "";
    private int _caret;
    private double _since;
    private bool _showsCaret;

    public event Action<string>? Changed;

    public string Value
    {
        get => _value;
        set
        {
            value ??= "";
            if (_value == value)
                return;
            _value = value;
            _caret = value.Length;
            Show();
            Changed?.Invoke(value);
        }
    }

    public bool Lines { get; set; }

    /// <summary>Where the sign before the caret begins. An emoji is one sign, though several characters.</summary>
    private int Before => StringInfo.ParseCombiningCharacters(_value).LastOrDefault(start => start < _caret);

    private int After => _caret + StringInfo.GetNextTextElementLength(_value, _caret);

    /// <summary>Who gets what is typed.</summary>
    internal static TextInput? Active
    {
        get => s_active;
        set
        {
            if (s_active == value)
                return;
            var left = s_active;
            s_active = value;
            left?.Show();
            value?.Show();
        }
    }

    public void OnPointerClick(Pointer pointer)
    {
        _caret = _value.Length;
        Active = this;
    }

    /// <summary>What is typed from now on isn't meant for it.</summary>
    public void StopTyping()
    {
        if (s_active == this)
            Active = null;
    }

    internal static void Reset() => s_active = null;

    internal void Type(string text)
    {
        if (!Lines)
            text = text.ReplaceLineEndings(" ");
        text = text[..Math.Min(text.Length, Math.Max(0, Most - _value.Length))];
        Put(_value.Insert(_caret, text), _caret + text.Length);
    }

    internal void Press(TypingKey key)
    {
        switch (key)
        {
            case TypingKey.Back when _caret > 0:
                Put(_value.Remove(Before, _caret - Before), Before);
                break;
            case TypingKey.Delete when _caret < _value.Length:
                Put(_value.Remove(_caret, After - _caret), _caret);
                break;
            case TypingKey.Left or TypingKey.Right or TypingKey.Home or TypingKey.End:
                int to = key switch { TypingKey.Left => Before, TypingKey.Right => After, TypingKey.Home => 0, _ => _value.Length };
                Put(_value, to);
                break;
            case TypingKey.Enter when Lines:
                Type("\n");
                break;
            case TypingKey.Enter or TypingKey.Escape:
                Active = null;
                break;
        }
    }

    internal override void Enter() => Show();

    internal override void Leave()
    {
        if (s_active == this)
            s_active = null;
    }

    protected override void OnFrame()
    {
        bool shows = s_active == this && (Clock.RealNow - _since) % 1 < 0.5;
        if (shows != _showsCaret)
            Show();
    }

    private void Put(string value, int caret)
    {
        bool isNew = value != _value;
        (_value, _caret, _since) = (value, caret, Clock.RealNow);
        Show();
        if (isNew)
            Changed?.Invoke(value);
    }

    private void Show()
    {
        _showsCaret = s_active == this && (Clock.RealNow - _since) % 1 < 0.5;
        if (Object.Find<Text>() is { } label)
            label.Value = _showsCaret ? _value.Insert(_caret, "|") : _value;
    }
}
