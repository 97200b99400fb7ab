namespace Playhouse.Games.ColoringByTask;

/// <summary>Lets a scene's events ask for sounds from anywhere.</summary>
internal sealed class ColoringSoundChannel : BaseChannel
{
    /// <summary>Sent when something of the interface was touched.</summary>
    public sealed class UISound : ASignal;
}
