using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>What a level must keep to so that a small child can play it to its end. Distances are units of the world.</summary>
internal sealed class LevelRules(Level level)
{
    private const float PictureWidth = 19.2f;
    private const float PictureHeight = 10.8f;
    private const float PieceWidth = 2.04f;
    private const float Gap = 0.5f;
    private const float WayOfDrag = 5;
    private const float Corner = 3;
    private const float Fastest = 1.5f;

    private static readonly LevelType[] _games = [LevelType.Colors, LevelType.Sizes, LevelType.Names];

    private readonly ShapeSizes _sizes = ShapeTables.Sizes;
    private readonly ShapeColors _colors = ShapeTables.Colors;
    private readonly ShapeSpeeds _speeds = ShapeTables.Speeds;

    /// <summary>Such as "Colors 3, step 2: ...".</summary>
    public IEnumerable<string> Faults => FaultsOfLevel().Select(fault => $"{level.Type} {level.Id}, {fault}");

    /// <summary>What rests on one of the figures that live in its scene.</summary>
    public IEnumerable<string> FaultsBeside(IReadOnlyCollection<(string Name, Bounds Place)> figures) =>
        from piece in level.SelectMany(step => step)
        where !IsMoving(piece)
        let place = Place(piece)
        from figure in figures
        let nearest = Vector2.Max(figure.Place.Min, Vector2.Min(place, figure.Place.Max))
        where Vector2.Distance(place, nearest) < Radius(piece)
        select $"{level.Type} {level.Id}: {Kind(piece)} lies on {figure.Name}";

    /// <summary>It may have more pairs, and pieces whose partner comes a step later.</summary>
    private bool IsAdvanced => level.Id >= 10;

    private IEnumerable<string> FaultsOfLevel()
    {
        if (!_games.Contains(level.Type))
            yield return "no step: it belongs to no game";
        if (level.Count is < 3 or > 4 || !level.Select(step => step.Id).SequenceEqual(Enumerable.Range(1, level.Count)))
            yield return "no step: the steps aren't 1 to 3 or 4";
        foreach (var kind in level.SelectMany(step => step).GroupBy(Kind))
        {
            if (kind.Count() != 2 || kind.Count(piece => piece.IsHole) != 1)
                yield return $"no step: {kind.Key} is no pair";
        }

        ShapeEntity[] waiting = [];
        foreach (var step in level)
        {
            ShapeEntity[] field = [.. waiting, .. step];
            var faults = FaultsOfStep(step, field).Concat(step.SelectMany(FaultsOfPiece)).Concat(FaultsOfPlaces(field));
            foreach (var fault in faults)
                yield return $"step {step.Id}: {fault}";
            waiting = [.. WithoutPartner(field)];
        }
    }

    private IEnumerable<string> FaultsOfStep(Step step, ShapeEntity[] field)
    {
        var pairs = field.GroupBy(Kind).Count(kind => kind.Count() == 2);
        if (pairs == 0)
            yield return "nothing can be done";
        if (pairs > (IsAdvanced ? 5 : 4))
            yield return $"{pairs} pairs are too many";
        if (step.IsFinal != (step.Id == level.Count))
            yield return "only the last one is final";
        if (!IsAboutItsGame(step))
            yield return $"it isn't about {level.Type}";
        // No shape can be taken before the last piece has come.
        if (step.SkipWhile(piece => piece.IsHole).Any(piece => piece.IsHole))
            yield return "a hole comes after a shape";
        foreach (var piece in WithoutPartner(field))
        {
            if (!IsAdvanced || IsMoving(piece))
                yield return $"{Kind(piece)} doesn't wait quietly for its partner";
        }
    }

    private static IEnumerable<ShapeEntity> WithoutPartner(ShapeEntity[] field) =>
        field.GroupBy(Kind).Where(kind => kind.Count() == 1).Select(kind => kind.Single());

    private bool IsAboutItsGame(Step step)
    {
        var forms = step.GroupBy(piece => piece.FormId).ToList();
        return level.Type switch
        {
            LevelType.Colors => forms.Count == 1 && step.DistinctBy(piece => piece.SizeId).Count() == 1,
            // There are three sizes, so more than three pairs are of two forms.
            LevelType.Sizes => forms.Count <= (IsAdvanced ? 2 : 1)
                && forms.All(form => form.DistinctBy(piece => piece.ColorId).Count() == 1),
            _ => forms.Count == step.DistinctBy(Kind).Count(),
        };
    }

    private IEnumerable<string> FaultsOfPiece(ShapeEntity piece)
    {
        if (!PieceTemplates.Forms.Contains(piece.FormId) || !_colors.ContainsId(piece.ColorId) || !_sizes.ContainsId(piece.SizeId))
            yield return $"{Kind(piece)} is unknown";
        if (!_speeds.ContainsId(piece.SpeedId) || piece.SpeedId == 0 != (piece.Direction == EntityDirection.None))
            yield return $"{Kind(piece)} moves nowhere";
        if (IsMoving(piece) && level.Id < (IsDiagonal(piece) ? 10 : piece.IsHole ? 7 : 4))
            yield return $"{Kind(piece)} moves too early";
        if (_speeds.GetValue(piece.SpeedId) * (IsDiagonal(piece) ? 2 : 1) > Fastest)
            yield return $"{Kind(piece)} is too fast";

        var (place, radius) = (Place(piece), Radius(piece));
        if (Math.Abs(place.X) + radius > PictureWidth / 2 || Math.Abs(place.Y) + radius > PictureHeight / 2)
            yield return $"{Kind(piece)} leaves the picture";
        if (Vector2.Distance(place, (-PictureWidth / 2, PictureHeight / 2)) - radius < Corner)
            yield return $"{Kind(piece)} is too near to the corner";
    }

    private IEnumerable<string> FaultsOfPlaces(ShapeEntity[] field) =>
        from one in field
        from other in field
        where one != other
        let way = Vector2.Distance(Place(one), Place(other))
        let room = Radius(one) + Radius(other)
        let fault = way < room + Gap ? "start too close"
            : Kind(one) == Kind(other) && way < WayOfDrag ? "need no drag"
            : IsInLaneOf(one, other, room) ? "meet on their ways"
            : null
        where fault != null
        select $"{Kind(one)} and {Kind(other)} {fault}";

    /// <summary>What moves along a diagonal comes everywhere.</summary>
    private static bool IsInLaneOf(ShapeEntity mover, ShapeEntity other, float room) => !IsDiagonal(other) && mover.Direction switch
    {
        EntityDirection.Up or EntityDirection.Down => Math.Abs(Place(mover).X - Place(other).X) < room,
        EntityDirection.Left or EntityDirection.Right => Math.Abs(Place(mover).Y - Place(other).Y) < room,
        _ => false,
    };

    private static string Kind(ShapeEntity piece) => $"{piece.SizeId} {piece.ColorId} {piece.FormId}";

    private static bool IsMoving(ShapeEntity piece) => piece.Direction != EntityDirection.None;

    private static bool IsDiagonal(ShapeEntity piece) => piece.Direction >= EntityDirection.UpLeft;

    private static Vector2 Place(ShapeEntity piece) => (piece.Position.X * PictureWidth / 2 * 0.15f, piece.Position.Y);

    private float Radius(ShapeEntity piece) => _sizes.GetScale(piece.SizeId) * PieceWidth / 2;
}
