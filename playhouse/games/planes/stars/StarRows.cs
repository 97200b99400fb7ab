namespace Playhouse.Games.Planes;

/// <summary>Lays one row of stars after the other into the plane's way: arcs, waves and rings that invite to fly along them.</summary>
internal sealed class StarRows : Component
{
    internal Transform _camera = null!;

    /// <summary>Makes the star at this place of a row.</summary>
    internal Func<int, SceneObject> _makeStar = null!;

    /// <summary>From the plane to the first star, so that no row appears in the picture.</summary>
    private const float Ahead = 24;

    /// <summary>The way that the plane flies between two rows.</summary>
    private const float Apart = 62;

    /// <summary>From the camera, at which a row is gone.</summary>
    private const float AwayDistance = 50;

    // Of a row's middle line. Above are pictures of stars.
    private const float Lowest = 0.5f;
    private const float Highest = 50;

    /// <summary>How far beside the plane's way a row lies, in units, as other things are on it.</summary>
    private const float Beside = 4.2f;

    /// <summary>From the line along which it leads; a star every two units or so.</summary>
    private static readonly Vector2[][] _shapes =
    [
        [.. Enumerable.Range(0, 5).Select(static i => new Vector2(i * 1.9f, 1.6f * MathF.Sin(i * MathF.PI / 4)))],
        [.. Enumerable.Range(0, 10).Select(static i => new Vector2(i * 1.8f, 1.2f * MathF.Sin(i * MathF.Tau / 9)))],
        [.. Enumerable.Range(0, 5).Select(static i => new Vector2(i * 1.7f, i * 0.7f))],
        [.. Enumerable.Range(0, 10).Select(static i => new Vector2(2.7f, 0) - 2.7f * PlaneBehaviour.DirectionOf(i * 36))],
    ];

    private readonly List<SceneObject> _rows = [];
    private float _way;
    private int _shape;

    protected override void OnFrame()
    {
        ForgetFarRows();
        if (PlaneData.instance?.currentPlaneBehaviour is not { Mode: PlaneMode.Autopilot or PlaneMode.Manual or PlaneMode.Turbo } plane
            || plane.Transform.Position.Y > Highest)
            return;
        _way += plane.Velocity * Clock.FrameTime;
        if (_way < Apart)
            return;
        _way = 0;
        Lay(_shapes[_shape++ % _shapes.Length], plane);
    }

    private void ForgetFarRows()
    {
        for (var i = _rows.Count - 1; i >= 0; i--)
        {
            if (((Vector2)(_rows[i].Transform.Position - _camera.Position)).Length < AwayDistance)
                continue;
            _rows[i].Destroy();
            _rows.RemoveAt(i);
        }
    }

    private void Lay(Vector2[] shape, PlaneBehaviour plane)
    {
        var along = plane.Direction;
        var across = new Vector2(-along.Y, along.X) * (Chance.Half() ? 1 : -1);
        var start = (Vector2)plane.Transform.Position + along * Ahead + across * Beside;
        var row = SceneObject.Add("Row", at: start with { Y = Calc.Clamp(start.Y, Lowest, Highest) });
        foreach (var (i, place) in shape.Index())
            row.Add(_makeStar(i), at: along * place.X + across * place.Y);
        _rows.Add(row);
    }
}
