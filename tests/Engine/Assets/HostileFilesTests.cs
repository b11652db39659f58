namespace Tests.Engine.Loading;

/// <summary>Packages and news bring files of others: small ones that claim to be huge, and data within data without end.</summary>
public class HostileFilesTests
{
    [Test]
    public void APictureLargerThanAnyScreenIsNone() =>
        Assert.That(new Texture(1, 1).Decode(new Texture(4097, 4096).ToPng()), Is.False);

    [Test]
    public void ASoundThatPromisesHoursIsRefused()
    {
        byte[] ogg = File.ReadAllBytes(Path.Combine(Folders.Content, "sounds", "right.ogg"));
        var lastPage = ogg.AsSpan(ogg.AsSpan().LastIndexOf("OggS"u8));
        BitConverter.TryWriteBytes(lastPage[6..], 44100L * 3600 * 10);
        lastPage[22..26].Clear();
        BitConverter.TryWriteBytes(lastPage[22..], Checksum(lastPage));
        string file = Path.GetTempFileName();
        File.WriteAllBytes(file, ogg);

        Assert.That(() => Samples.Read(file), Throws.InstanceOf<InvalidDataException>());
        File.Delete(file);
    }

    [Test]
    public void EndlesslyNestedDataDoesNotEndTheProgram()
    {
        using var files = new DataFolder();
        files.Load("objects:\n  A: { x: " + new string('[', 100_000) + new string(']', 100_000) + " }");
        files.With("deep.svg", "<svg xmlns='http://www.w3.org/2000/svg'>" + string.Concat(Enumerable.Repeat("<g id='a'>", 50_000)) + string.Concat(Enumerable.Repeat("</g>", 50_000)) + "</svg>")
            .Load("objects: { A: { Picture: { sprite: deep/a } } }");

        Assert.That(World.Errors, Has.Count.EqualTo(2));
    }

    private static uint Checksum(ReadOnlySpan<byte> page)
    {
        uint sum = 0;
        foreach (byte value in page)
        {
            sum ^= (uint)value << 24;
            for (int bit = 0; bit < 8; bit++)
                sum = sum << 1 ^ (sum >> 31 == 1 ? 0x04c11db7u : 0);
        }
        return sum;
    }
}
