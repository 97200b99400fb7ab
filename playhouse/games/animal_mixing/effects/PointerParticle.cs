namespace Playhouse.Games.AnimalMixing;

/// <summary>A glow and a trail behind the first finger, and a burst where it only tapped.</summary>
internal sealed class PointerParticle : FingerParticles
{
    private int? _finger;

    protected override void OnFrame()
    {
        if (Touches.All is not [var touch, ..])
            return;
        var place = DragController.currentCamera!.ToWorld(touch.Position);
        // Also when a second finger becomes the first: no trail must lead from the one to the other.
        if (touch.Finger != _finger)
            BeginDrawing(place);
        Transform.Position = place;
        _finger = touch.Finger;
        if (!touch.HasEnded)
            return;
        EndDrawing();
        _finger = null;
    }
}
