namespace Tests.Engine.Interface;

public class TextInputTests
{
    [TestCase("да👍🏽", "Back", "да", TestName = "An emoji goes as a whole")]
    [TestCase("👍🏽да", "Home, Delete", "да", TestName = "Also forwards")]
    [TestCase("да👍🏽", "Left, Back", "д👍🏽", TestName = "The caret steps over it")]
    [TestCase("да", "Right, Delete, Home, Left, Back", "да", TestName = "Nothing beyond the ends")]
    public void KeysMeanWholeSigns(string typed, string keys, string left)
    {
        World.Reset();
        var input = new SceneObject("Input").Add<TextInput>();
        input.Type(typed);

        foreach (string key in keys.Split(", "))
            input.Press(Enum.Parse<TypingKey>(key));

        Assert.That(input.Value, Is.EqualTo(left));
    }
}
