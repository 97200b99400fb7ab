using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Leads a child who rests up into the sky, and later down to the pad, but not during the feast there.</summary>
public sealed class HelicopterHintProvider : IslandHintProvider
{
    internal HelicopterFlight _flight = null!;
    internal HelicopterDrag _helicopter = null!;
    internal Transform _pad = null!;

    private const float CarryTime = 1.3f;

    /// <summary>Seconds for which the hand stays there: the picture rises with the helicopter.</summary>
    private const float HoldTime = 2;

    /// <summary>A place of the picture where there is free sky, away from all buttons.</summary>
    private static readonly HandTarget _up = HandTarget.AtPixel((960, 930));

    internal override int Done => _flight.WasHigh ? 1 : 0;

    internal override bool IsHoldEnough => _helicopter.IsCarried;

    internal override Transform? Next() => _helicopter._isTouchable ? _helicopter.Transform : null;

    internal override void Show(HintHand hand)
    {
        BringForward(_helicopter.Transform);
        var goal = _flight.WasHigh ? ((HandTarget)_pad).KeptInSight() : _up;
        hand.BeginGesture(_helicopter.Transform).FadeIn().Down().Rest(0.2f).MoveTo(goal, CarryTime).Rest(HoldTime)
            .Up().Rest(0.4f).FadeOut().Rest(0.6f).Repeat();
    }
}
