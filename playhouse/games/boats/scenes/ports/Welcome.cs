using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Those on a quay greet a boat that leaves or arrives.</summary>
internal sealed class Welcome : Component
{
    internal TouchReaction[] dwellers = [];

    private const float Between = 0.45f;

    /// <summary>So that they wave when the boat crosses the line, when the hero jumps, and when the photo is taken.</summary>
    private const float Round = 2.75f;

    /// <summary>Once, one after the other.</summary>
    public void Greet()
    {
        foreach (var (i, dweller) in dwellers.Index())
            Delay(dweller.React, i * Between);
    }

    /// <summary>Again and again.</summary>
    public void Cheer() => Delay(Greet, 0, Round);
}
