namespace Playhouse.Shell;

/// <summary>Lets a scene's events sound like a button.</summary>
public sealed class PlayClickSound : Component
{
    public void PlayClick() => UIController.PlayClickSound();
}
