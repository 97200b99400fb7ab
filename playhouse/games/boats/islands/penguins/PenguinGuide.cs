using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows how to carry a penguin to a free place, except while the giant laughs.</summary>
public sealed class PenguinGuide : IslandGuide
{
    internal PenguinBand _band = null!;
    internal SleepingGiant _giant = null!;

    private const float CarrySeconds = 1.4f;

    internal override Transform? Next() => _giant.IsAwake || _band.FreePlace == null ? null : _band.Waiting?.Transform;

    internal override void Show(HintHand hand)
    {
        if (_band is { Waiting: { } penguin, FreePlace: { } place })
            hand.Drag(penguin.Transform, place.Transform, CarrySeconds);
    }
}
