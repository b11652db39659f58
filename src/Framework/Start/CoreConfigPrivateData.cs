namespace Quarn.Core.Config;

public class CoreConfigPrivateData
{
    public CommonData common = new();

    public class CommonData
    {
        /// <summary>Seconds.</summary>
        public int requestTimeout = 5;
    }
}
