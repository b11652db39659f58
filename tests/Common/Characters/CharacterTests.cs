using System.Text.RegularExpressions;

namespace Tests.Common.Characters;

public partial class CharacterTests
{
    [Test]
    public void NobodyWearsTheMouthOfAnother()
    {
        using var program = Play.Scene("Meadow");
        var files = Assets.Files(".template.yaml").Concat(Assets.Files(".scene.yaml")).Select(File.ReadAllText).ToList();
        var heads = files.SelectMany(text => Head().Matches(text).Select(head => (Text: text, Animal: head.Groups[1].Value))).ToList();

        Assert.That(heads, Has.Count.GreaterThan(5));
        foreach (var (text, animal) in heads)
            Assert.That(text, Does.Contain($"{animal}/eyes").And.Contain($"{animal}/laugh").And.Contain($"{animal}/oh"), animal);
    }

    [GeneratedRegex(@"Figure/Head/Picture: \{ sprite: (\w+)/head")]
    private static partial Regex Head();
}
