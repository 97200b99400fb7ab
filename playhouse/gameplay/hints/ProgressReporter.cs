namespace Playhouse.Gameplay;

/// <summary>What all hints have in common: each can tell when its game went on last. The children who test the games ask for it.</summary>
public abstract class ProgressReporter : Component
{
    /// <summary>As <see cref="Clock.Time"/>.</summary>
    public float ProgressTime { get; private protected set; }
}
