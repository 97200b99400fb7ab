namespace Playhouse.Games.Shapes;

/// <summary>Finds room for new pieces: wholly in the picture, beside its corner button, and on no other piece.</summary>
internal sealed class FreePlaces
{
    private const float Raster = 0.35f;

    private readonly List<(Vector2 Middle, float Radius)> _taken = [];
    private Rect _area;
    private Collider? _corner;

    /// <param name="area">The part of the world in which pieces may be.</param>
    /// <param name="corner">Where no piece may be.</param>
    public void Clear(Rect area, Collider? corner)
    {
        (_area, _corner) = (area, corner);
        _taken.Clear();
    }

    public void Take(DriftingPiece piece) => _taken.Add((piece.Transform.Position, piece.Radius));

    /// <summary>The nearest place with room; in a crowd, the one with the most.</summary>
    public Vector2 Near(Vector2 wanted, float radius)
    {
        var (lowest, highest) = (_area.Min + Vector2.One * radius, _area.Max - Vector2.One * radius);
        var best = Vector2.Max(lowest, Vector2.Min(wanted, highest));
        var bestRoom = RoomAt(best, radius);
        if (bestRoom >= 0)
            return best;

        var (start, way) = (best, float.PositiveInfinity);
        for (var x = lowest.X; x <= highest.X; x += Raster)
            for (var y = lowest.Y; y <= highest.Y; y += Raster)
            {
                Vector2 place = (x, y);
                var room = MathF.Min(0, RoomAt(place, radius));
                var distance = (place - start).LengthSquared;
                if (room > bestRoom || (room == bestRoom && distance < way))
                {
                    best = place;
                    bestRoom = room;
                    way = distance;
                }
            }
        return best;
    }

    /// <summary>How far a piece at this place is from what is nearest to it; below 0 they would overlap.</summary>
    private float RoomAt(Vector2 place, float radius)
    {
        var room = _corner == null ? float.PositiveInfinity : Vector2.Distance(place, _corner.ClosestPoint(place)) - radius;
        foreach (var (middle, size) in _taken)
            room = MathF.Min(room, Vector2.Distance(place, middle) - radius - size);
        return room;
    }
}
