using Quarn.Core;

namespace Tests.Framework.Start;

public class SettingsTests
{
    [Test]
    public void TheUsersFileGoesBeforeTheProgramsAndMayBeBroken()
    {
        World.Reset();
        using var user = new UserFolder();
        string shipped = ProgramSettings.Get("saveKey");
        Assert.That(shipped, Has.Length.EqualTo(4));

        File.WriteAllText(user.File("settings.yaml"), "saveKey: Ours\nmailPort: 25");
        user.Restart();
        Assert.That((ProgramSettings.Get("saveKey"), ProgramSettings.GetNumber("mailPort", 587)), Is.EqualTo(("Ours", 25)));
        Assert.That(ProgramSettings.Get("dumpKey"), Has.Length.EqualTo(8), "what it doesn't name stays");

        File.WriteAllText(user.File("settings.yaml"), "mailPassword: secret\n  saveKey: [");
        user.Restart();
        Assert.That(ProgramSettings.Get("saveKey"), Is.EqualTo(shipped));
        Assert.That(World.Errors, Has.One.Contains("settings.yaml").And.None.Contains("secret"));
    }
}
