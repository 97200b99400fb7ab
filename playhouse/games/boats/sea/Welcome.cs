using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Lets the friends on a quay greet a boat that leaves or arrives.</summary>
internal sealed class Welcome : Component
{
    internal TouchReaction[] dwellers = [];

    private const float Between = 0.45f;

    /// <summary>
    /// Seconds from one greeting to the next: they wave as the boat crosses the line, as the hero jumps, and for the photo.
    /// </summary>
    private const float Round = 2.75f;

    /// <summary>Each waves once, one after the other.</summary>
    public void Greet()
    {
        foreach (var (i, dweller) in dwellers.Index())
            Delay(dweller.React, i * Between);
    }

    /// <summary>They wave again and again.</summary>
    public void Cheer() => Delay(Greet, 0, Round);
}
