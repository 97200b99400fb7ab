namespace Playhouse.Games.Vehicles;

/// <summary>A hero who sits in his vehicle while it is painted.</summary>
public interface IPaintedHero
{
    /// <summary>Called when paint tickles his nose.</summary>
    void PlayOnPaintAnim();

    /// <summary>Called when a finger taps him, and paints nothing.</summary>
    void AnswerTap();
}
