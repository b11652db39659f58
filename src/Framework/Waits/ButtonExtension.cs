namespace Quarn.Core.Asyncs.UI;

public static class ButtonExtension
{
    public static async Promise WaitClickAsync(this Button button) => await UIPromise.WaitClickAsync(button);
}
