using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Those on a quay greet a boat that leaves or arrives.</summary>
internal sealed class Welcome : Component
{
    internal Tickles[] dwellers = [];

    private const float Between = 0.45f;
    private const float Rest = 1.6f;

    /// <summary>Once, one after the other.</summary>
    public void Greet()
    {
        foreach (var (i, dweller) in dwellers.Index())
            Delay(dweller.Answer, i * Between);
    }

    /// <summary>As long as the quay is seen.</summary>
    public void Cheer() => Delay(Greet, 0, Rest);
}
