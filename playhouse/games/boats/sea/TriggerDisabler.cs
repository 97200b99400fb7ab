namespace Playhouse.Games.Boats;

/// <summary>Lets an animator forget a tap that came while it was busy.</summary>
public sealed class TriggerDisabler : Component
{
    internal string _triggeName = "Tap";

    public void DisableTrigger() => Get<Animator>()!.Reset(_triggeName);
}
