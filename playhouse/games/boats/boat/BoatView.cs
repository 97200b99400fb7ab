using Playhouse.Games.Vehicles;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>The boat's painted hull, with its size and outline in the garage and at sea.</summary>
public sealed class BoatView : VehicleView
{
    /// <summary>Raises the camera for a high boat.</summary>
    internal float resetCameraYOffset;
    internal Vector2 paintingScenePosition = (0, 2.5f);
    internal Vector3 boatScenePosition = (0, -1, 0);

    /// <summary>What stands up from the hull; a finger that paints passes it by.</summary>
    internal Component? _boatMast;

    private Vector2[]? _boatColliderPoints;
    private Vector2[] _extendedBoatColliderPoints = [];

    protected override void OnStart() => ListenUntilDestroyed(SceneTransition.OnBoatsLoaded, DestroyBoatPaint);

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

    /// <summary>Called at sea, where the boat is no longer painted but sailed.</summary>
    public void DestroyBoatPaint() => BoatData.instance?.CurrentBoatDrag?.Enabled = true;

    private Vector2[] OutlineOfHull() =>
        BodySprite.Sprite is { Outline: [var outline, ..] }
            ? [.. outline.Select(point => (Vector2)Transform.ToLocal(BodySprite.Transform.ToWorld(point)))]
            : [];
}
