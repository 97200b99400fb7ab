namespace Playhouse.Gameplay;

/// <summary>How loud a <see cref="Celebration"/> is.</summary>
public enum CelebrationMood
{
    /// <summary>With fanfare, fireworks and confetti.</summary>
    Party,

    /// <summary>For one who sleeps: the raccoon comes in its nightcap, and nothing bangs.</summary>
    Sleepy,
}
