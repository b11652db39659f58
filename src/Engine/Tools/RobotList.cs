/*
 * Runs a text file of robot steps from top to bottom. Play cuts each line into words and hands
 * them to Do, which picks a Robot call by the first word and the number of words. A step that
 * fails with a RobotException ends the list, and the error is thrown again with file name and line
 * number in front.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>A robot's list: one step a line, such as `tap Play`, `drag Letter Box`, `wait 2`, `until Panel` or `shoot menu.png`.</summary>
internal static partial class RobotList
{
    public static void Play(string file)
    {
        int number = 0;
        foreach (string line in File.ReadLines(file))
        {
            // Counted before empty lines are skipped, so that the number in an error matches the
            // file.
            number++;
            // Everything from # on is dropped, also between quotes. `drag "Letter Box" Slot` gives
            // three words, the quotes trimmed off.
            string[] words = [.. Words().Matches(line.Split('#')[0]).Select(word => word.Value.Trim('"'))];
            if (words.Length == 0)
                continue;
            try
            {
                Do(words);
            }
            catch (RobotException error)
            {
                throw new RobotException($"{Path.GetFileName(file)}:{number}: {error.Message}");
            }
        }
    }

    private static void Do(string[] words)
    {
        // One finger is enough for most.
        if (words is ["press" or "move", _] or ["lift"])
            words = [.. words, "0"];
        switch (words)
        {
            case ["tap", var name]:
                Robot.Tap(name);
                break;
            case ["hold", var name, var seconds]:
                Robot.Hold(name, Number(seconds));
                break;
            case ["drag", var name, var onto]:
                Robot.Drag(name, onto);
                break;
            case ["press", var name, var finger]:
                Robot.Press(name, (int)Number(finger));
                break;
            case ["move", var name, var finger]:
                Robot.MoveTo(name, (int)Number(finger));
                break;
            case ["lift", var finger]:
                Robot.Lift((int)Number(finger));
                break;
            case ["swipe", var name, var widths]:
                Robot.Swipe(name, Number(widths));
                break;
            case ["wait", var seconds]:
                Robot.Wait(Number(seconds));
                break;
            case ["until", var name]:
                // Asks only for an active object, not for one that can be seen or touched, and
                // gives up after Until's 30 seconds.
                Robot.Until(() => Sight.Find(name) != null);
                break;
            case ["shoot", var file]:
                Robot.Shoot(file);
                break;
            default:
                throw new RobotException($"'{string.Join(' ', words)}' is no step: tap A, hold A 1, drag A B, press A [finger], move B [finger], lift [finger], swipe A -0.5, wait 1, until A, shoot FILE");
        }
    }

    /// <summary>
    /// The invariant culture reads 0.5 alike whatever the machine's language.
    /// </summary>
    private static float Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : throw new RobotException($"'{text}' is no number");

    /// <summary>
    /// The quoted form is tried first; otherwise a name with a space would fall apart.
    /// </summary>
    [GeneratedRegex("\"[^\"]*\"|\\S+")]
    private static partial Regex Words();
}
