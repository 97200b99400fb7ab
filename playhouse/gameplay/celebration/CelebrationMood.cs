namespace Playhouse.Gameplay;

/// <summary>How loud a <see cref="Celebration"/> is.</summary>
public enum CelebrationMood
{
    /// <summary>A loud end, with fanfare, fireworks and confetti.</summary>
    Party,

    /// <summary>A quiet end, for a game in which somebody sleeps: the raccoon comes in its nightcap, and nothing bangs.</summary>
    Sleepy,
}
