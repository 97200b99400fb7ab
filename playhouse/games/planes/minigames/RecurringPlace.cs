namespace Playhouse.Games.Planes;

/// <summary>
/// Seems to stand along the way again and again, at even distances without end. There is one, which moves on while it is out of sight.
/// </summary>
internal sealed class RecurringPlace : Component
{
    internal Transform _camera = null!;

    /// <summary>Where the first one stands.</summary>
    internal float _first;
    internal float _apart = 320;

    protected override void OnWake() => GoNearCamera();

    protected override void OnFrame() => GoNearCamera();

    private void GoNearCamera()
    {
        var place = _first + _apart * MathF.Round((_camera.Position.X - _first) / _apart);
        if (place != Transform.Position.X)
            Transform.SetPositionX(place);
    }
}
