using System.Text.Json;

namespace Quarn.Core.CrossPromo;

/// <summary>How often the program was started, kept in the preferences.</summary>
public sealed class CrossPromoPersistence
{
    public const string PersistenceKey = "Quarn.Core.CrossPromo.CrossPromoPersistence";

    [Saved] private int _launchCounter;

    public int LaunchCounter { get => _launchCounter; set => _launchCounter = value; }

    public static CrossPromoPersistence Load()
    {
        var persistence = new CrossPromoPersistence();
        try
        {
            Json.Read(Prefs.Get(PersistenceKey), persistence);
            return persistence;
        }
        catch (JsonException)
        {
            return new CrossPromoPersistence();
        }
    }

    public void Save()
    {
        Prefs.Set(PersistenceKey, Json.Write(this));
        Prefs.Flush();
    }
}
