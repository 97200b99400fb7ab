namespace Playhouse.Games.Vehicles;

/// <summary>A hero who sits in his vehicle while it is painted.</summary>
public interface IPaintedHero
{
    /// <summary>Paint tickles his nose.</summary>
    void PlayOnPaintAnim();

    /// <summary>A finger taps him, and paints nothing.</summary>
    void AnswerTap();
}
