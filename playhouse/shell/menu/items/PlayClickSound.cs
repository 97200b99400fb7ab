namespace Playhouse.Shell;

/// <summary>For events that should sound like a button.</summary>
public sealed class PlayClickSound : Component
{
    public void PlayClick() => UIController.PlayClickSound();
}
