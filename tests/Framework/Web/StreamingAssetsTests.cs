using Quarn.Core;

namespace Tests.Framework.Web;

public class StreamingAssetsTests
{
    [TestCase("a,b", ExpectedResult = "a,b")]
    [TestCase(null, ExpectedResult = null, Description = "an error page is not the file")]
    public string? AFileMayStandOnAServer(string? answer)
    {
        World.Reset();
        using var server = new WebServer { Answer = answer };
        var text = StreamingAssetsHelper.LoadText($"{server.Address}/list.csv");
        World.Until(() => text.IsCompleted);
        return text.Result;
    }
}
