namespace Playhouse.Shell;

/// <summary>Leads on to the scene that was registered after this one, without a loading screen.</summary>
public sealed class SwitchToMenu : Component
{
    public void SwitchScene()
    {
        if (Scenes.Registered.ElementAtOrDefault(Scenes.Active.Entry.Index + 1) is { } next)
            Scenes.Load(next.Key);
        else
            Log.Warn($"No scene comes after \"{Scenes.Active}\"");
    }
}
