namespace Tests.Engine.Drawing;

public class KeptViewTests
{
    // A scene in which small things move, masks, letters and models among them, must look the same as if each frame were drawn as a whole.
    [TestCase("Meadow")]
    [TestCase("GamesStart")]
    [TestCase("ComparingNumbers")]
    [TestCase("Gingerbread")]
    public void DrawingOnlyWhatHasChangedLeavesNoTraces(string scene)
    {
        string saves = Directory.CreateTempSubdirectory("quarn-saves").FullName;
        using (var host = Host.Start(scene, window: false, saves, "en", width: 640, height: 360))
        {
            int compared = 0;
            for (int frame = 0; frame < 400; frame++)
            {
                host.Frame();
                if (frame % 50 != 49 || global::Engine.Drawing.View.Picture is not { } picture)
                    continue;
                byte[] kept = picture.Pixels.ToArray();
                global::Engine.Drawing.Refresh();
                // The first goes straight to the window, the second is kept, since nothing has moved.
                global::Engine.Drawing.Frame();
                global::Engine.Drawing.Frame();
                byte[] whole = global::Engine.Drawing.View.Picture!.Pixels.ToArray();
                // Moves of less than a pixel's eighth are left out.
                int wrong = kept.Zip(whole).Count(pair => Math.Abs(pair.First - pair.Second) > 60);
                Assert.That(wrong, Is.LessThan(20), $"frame {frame}");
                compared++;
            }
            Assert.That(compared, Is.GreaterThan(0));
        }
        Directory.Delete(saves, recursive: true);
    }
}
