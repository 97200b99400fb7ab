using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>
/// Sends the last stars of a picture after the plane that has caught most of them and flies on: so it is whole while it can still be seen.
/// </summary>
public sealed class LastStars : Component
{
    /// <summary>The object that has the picture below it.</summary>
    internal Transform _view = null!;

    /// <summary>The share of caught stars from which on the others come by themselves.</summary>
    private const float Most = 0.5f;

    /// <summary>How far behind the plane a star is missed.</summary>
    private const float Missed = 3;

    /// <summary>Seconds in which a star catches up with the plane.</summary>
    private const float Seconds = 0.3f;

    /// <summary>The stars that were sent after the plane, with their own places.</summary>
    private readonly List<(Transform Star, Vector3 Place)> _sent = [];
    private IStarPicture? _picture;
    private Transform? _star;
    private Vector3 _from;
    private float _way;

    protected override void OnEnable()
    {
        _picture = _view.SceneObject.GetBelow<IStarPicture>();
        _star = null;
    }

    protected override void OnDisable()
    {
        foreach (var (star, place) in _sent)
            star.LocalPosition = place;
        _sent.Clear();
    }

    protected override void OnLateFrame()
    {
        if (PlaneData.instance?.currentPlaneBehaviour is not { IsFree: true } plane
            || _picture is not { Share: >= Most, MissingStar: { } star })
        {
            _star = null;
            return;
        }
        if (star != _star)
        {
            if (Vector2.Dot((Vector2)(plane.Transform.Position - star.Position), plane.Direction) < Missed)
                return;
            _star = star;
            _from = star.Position;
            _sent.Add((star, star.LocalPosition));
            _way = 0;
        }
        _way += Clock.FrameTime / Seconds;
        star.Position = Calc.Lerp(_from, plane.Transform.Position, _way * _way).WithZ(_from.Z);
        if (_way >= 1)
            star.Get<TouchReaction>()?.React();
    }
}
