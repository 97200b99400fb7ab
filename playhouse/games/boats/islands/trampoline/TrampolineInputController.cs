namespace Playhouse.Games.Boats;

/// <summary>The air over the trampoline: a tap gives the jumper power, and he jumps to where it was.</summary>
public sealed class TrampolineInputController : TouchTarget
{
    internal TrampolineController trampolineController = null!;

    private protected override int Priority => 10;

    public override bool TouchBegan(Vector2 screenPosition, int fingerId) => true;

    public override void TouchClick(Vector2 screenPosition, int fingerId)
    {
        Vector2 place = Camera.Main!.ToWorld(screenPosition);
        trampolineController.IncreaseJumpPower();
        if (trampolineController.ClickInRegion(place.X, place.Y))
            trampolineController.heroDestinationPosition = place;
    }
}
