namespace Playhouse.Games.Cars;

/// <summary>Swings with a scroll view.</summary>
public sealed class SwipeBendSelection : SwipeBendBase
{
    internal ScrollView _scrollRect = null!;

    protected override void UpdateVelocity() => _scrollVelocity = _scrollRect.Velocity.X;
}
