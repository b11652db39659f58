namespace Quarn.Storage.UserFiles;

public class DumpFileAttachment(string dumpName, byte[] dumpFile)
{
    public string dumpName = dumpName;
    public byte[] dumpFile = dumpFile;
}
