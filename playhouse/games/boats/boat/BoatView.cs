using Playhouse.Games.Vehicles;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>The boat's painted hull, with its size and outline in the garage and at sea.</summary>
public sealed class BoatView : VehicleView
{
    /// <summary>All that is drawn of the boat. It is as large as the child sees it at sea.</summary>
    internal Transform _hull = null!;

    /// <summary>How many times as large it is in the garage.</summary>
    internal float garageScale = 2.1f;

    /// <summary>Raises the camera for a high boat.</summary>
    internal float resetCameraYOffset;
    internal Vector2 paintingScenePosition = (0, 2.5f);
    internal Vector3 boatScenePosition = (0, -1, 0);

    /// <summary>What stands up from the hull; a finger that paints passes it by.</summary>
    internal Component? _boatMast;

    /// <summary>Of the hull as it was made.</summary>
    private Vector3? _seaScale;
    private Vector2[]? _boatColliderPoints;
    private Vector2[] _extendedBoatColliderPoints = [];

    protected override void OnStart() => SceneTransition.OnBoatsLoaded += DestroyBoatPaint;

    protected override void OnDestroyed() => SceneTransition.OnBoatsLoaded -= DestroyBoatPaint;

    /// <param name="isAtSea">False takes a collider as large as the whole hull, for paint and stickers.</param>
    public void SwitchCollider(bool isAtSea)
    {
        _boatMast?.Enabled = isAtSea;
        var collider = Get<PolygonCollider>()!;
        if (_boatColliderPoints == null)
        {
            _boatColliderPoints = collider.Points;
            _extendedBoatColliderPoints = OutlineOfHull();
        }
        collider.Points = isAtSea || _extendedBoatColliderPoints.Length == 0 ? _boatColliderPoints : _extendedBoatColliderPoints;
    }

    /// <summary>From now on it is sailed.</summary>
    public void DestroyBoatPaint() => BoatData.instance?.CurrentBoatDrag?.Enabled = true;

    /// <summary>Makes the hull as large as it is in the garage, or as at sea.</summary>
    internal void ShowNear(bool isNear)
    {
        _seaScale ??= _hull.Scale;
        _hull.Scale = isNear ? _seaScale.Value * garageScale : _seaScale.Value;
    }

    private Vector2[] OutlineOfHull() =>
        BodySprite.Sprite is { Outline: [var outline, ..] }
            ? [.. outline.Select(point => (Vector2)Transform.ToLocal(BodySprite.Transform.ToWorld(point)))]
            : [];
}
