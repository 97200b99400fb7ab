/*
 * Chooses the hand's gesture on the helicopter by the state of the flight: a swipe up until
 * WasHigh is set, then the way down to the pad.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Leads a child who rests up into the sky, and later down to the pad.</summary>
public sealed class HelicopterGuide : IslandGuide
{
    internal HelicopterFlight _flight = null!;
    internal HelicopterDrag _helicopter = null!;
    internal Transform _pad = null!;

    private const float CarryTime = 1.3f;

    // Pixels.
    private static readonly Vector2 _up = (60, 420);
    private static readonly Vector2 _down = (40, -420);

    internal override Transform Next() => _helicopter.Transform;

    internal override void Show(HintHand hand)
    {
        // Once WasHigh is set, the pad's height in pixels decides: at 0 or less it lies below the
        // picture, so the hand swipes downwards rather than move to a place out of sight.
        if (!_flight.WasHigh)
            hand.Swipe(_helicopter.Transform, _up, CarryTime);
        else if (Camera.Main!.ToScreen(_pad.Position).Y > 0)
            hand.Lead(_helicopter.Transform).FadeIn().Down().Rest(0.2f).MoveTo(_pad, CarryTime)
                .Up().Rest(0.4f).FadeOut().Rest(0.6f).Repeat();
        else
            hand.Swipe(_helicopter.Transform, _down, CarryTime);
    }
}
