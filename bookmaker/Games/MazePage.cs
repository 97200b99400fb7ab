namespace Bookmaker;

/// <summary>
/// A maze over a page. Its picture and its ways come out of one text, so they always agree. A cell of a maze 16 cells wide is as large as a
/// drawing of 90 pixels.
/// </summary>
public abstract class MazePage : BoardPage
{
    /// <summary>Units of the finished book; the picture is 4 to 3.</summary>
    private const float Width = 38.912f;

    private const float Height = Width * 3 / 4;

    private const char Wall = '#';

    /// <summary>Cells by what they are for, or by the thing that stands there.</summary>
    private readonly Table _places = new();

    private CellMap? _cells;
    private Thing? _nextCorner;

    /// <summary>"#" is a wall and all else a way, on which letters mark places for things.</summary>
    protected abstract string Map { get; }

    /// <summary>
    /// Drawings for the walls, by chance; what comes twice is seen more often. A hundred pixels are a cell, and first come the first
    /// parts of all of them, so that a hedge has one shade.
    /// </summary>
    protected virtual string[] Walls =>
        ["hedge-1", "hedge-2", "hedge-3", "hedge-1", "hedge-2", "hedge-white", "hedge-3", "hedge-1", "hedge-2", "hedge-3", "hedge-pink"];

    /// <summary>The drawing below the walls.</summary>
    protected virtual string Ground => "maze-sand";

    /// <summary>A finger that comes down away from the hero steers it, instead of leading it.</summary>
    protected virtual bool HasJoystick => false;

    /// <summary>
    /// Where the way turns between the two places of <see cref="BoardPage.NextStep"/>, which lie on the hero and farther on its way.
    /// </summary>
    protected internal Thing NextCorner => _nextCorner ??= Place("NextCorner");

    internal override string Game => "maze";

    private CellMap Cells => _cells ??= CellMap.Read(this, Map);

    /// <summary>Walks where a finger leads it, from one place to its home.</summary>
    protected Thing Hero(Thing hero, char from, char home)
    {
        var start = PlacesOf(from);
        var ways = Cells.Where(IsWay);
        if (ways.Except(Cells.ReachedFrom(start[0], IsWay)).FirstOrDefault(-1) is >= 0 and var lost)
            throw Fault($"nobody gets from '{from}' to column {lost % Cells.Columns + 1} " +
                $"in row {Cells.Rows - lost / Cells.Columns} of its map");
        (_places["way"], _places["in"], _places["out"]) = (ways, start, PlacesOf(home));
        return Join(hero, "hero");
    }

    /// <summary>Comes after the hero, from its own place.</summary>
    protected Thing Follower(Thing follower, char from) => Join(follower, "trail", PlacesOf(from));

    /// <summary>
    /// Roams about all places with its letter. Whoever it meets begins anew, so leave a corner in which it can be waited out.
    /// </summary>
    protected Thing Enemy(Thing enemy, char around) => Join(enemy, "enemy", PlacesOf(around));

    /// <summary>A figure that stands in a walking piece turns to where that goes. By itself it looks to the right.</summary>
    protected Thing LooksAhead(Thing figure, Thing piece)
    {
        Every(0.2f, DirectionOf(piece).Left(FlipTo(figure, 180, 0.15f)).Right(FlipTo(figure, 0, 0.15f)));
        return figure;
    }

    /// <summary>Bars the way, until it is told to <see cref="Gate.Open"/>.</summary>
    protected Gate Gate(Thing gate, char at) => new(Join(gate, "collision", [PlaceOf(at)]));

    /// <summary>When the hero comes to a thing for the first time, which it finds.</summary>
    protected Plain Find(Thing thing, char at, params ReadOnlySpan<Order> orders)
    {
        var piece = Join(thing, "solve", [PlaceOf(at)]);
        return ForPiece("MazeOnSolve", piece).On("In", [new Gate(piece).Open, .. orders]);
    }

    /// <summary>Each time that the hero comes to a place.</summary>
    protected Plain WhenAt(char place, params ReadOnlySpan<Order> orders) => Mark(PlacesOf(place)).On("In", orders);

    /// <summary>Each time that an enemy has sent the hero back to its start.</summary>
    protected Check WhenCaught(params ReadOnlySpan<Order> orders)
    {
        var start = _places["in"] as int[] ?? throw Fault("put its hero before you tell what happens when it is caught");
        // Whoever walks back to the start comes past the cells around it.
        var near = Counter();
        Mark([.. start.SelectMany(Cells.Around).Where(cell => IsWay(Cells[cell])).Except(start)]).On("In", [near]).On("Out", [near.Back]);
        var check = Is(near, 0).Yes(orders);
        Mark(start).On("In", [check]);
        return check;
    }

    /// <summary>When the hero is at home. The maze stays open then, until it is told to <see cref="PopupPage.Win"/>.</summary>
    protected Plain WhenHome(params ReadOnlySpan<Order> orders) => new Plain(this, "MazeOnComplete", "Start", "Complete").Then(orders);

    /// <summary>The middle of a place, for things that only stand there.</summary>
    protected Spot At(char place)
    {
        var cell = PlaceOf(place);
        var (column, row) = (cell % Cells.Columns, cell / Cells.Columns);
        return (((column + 0.5f) / Cells.Columns - 0.5f) * Width / Unit, ((row + 0.5f) / Cells.Rows - 0.5f) * Height / Unit);
    }

    internal override void Describe(Table scene)
    {
        base.Describe(scene);
        if (_places["way"] == null)
            throw Fault("its maze has no hero");
        var picture = MazePicture.Draw(
            Cells, cell => !IsWay(cell), Whole(Ground).Shape.Usual.Picture, Array.ConvertAll(Walls, wall => Load(wall, scale: 1)));
        scene["image"] = KeepPicture(new Shape(picture, default, $"{Name}-maze"));
        (scene["columns"], scene["rows"]) = (Cells.Columns, Cells.Rows);
        scene["map"] = new Reference(_ => Numbered(_places));
        if (_nextCorner != null)
            scene["next_corner"] = Reference.ToPlace(_nextCorner);
        if (HasJoystick)
            scene["joystick"] = true;
    }

    private static bool IsWay(char cell) => cell != Wall;

    private int[] PlacesOf(char letter) =>
        Cells.Where(cell => cell == letter) is { Length: > 0 } places ? places : throw Fault($"its map has no place '{letter}'");

    private int PlaceOf(char letter) =>
        PlacesOf(letter) is [var place] ? place :
            throw Fault($"its map has several places '{letter}': give each thing a letter of its own");

    private Thing Join(Thing thing, string type, int[]? places = null, bool isTrigger = false)
    {
        thing.Extras["maze_component"] = new Table { ["type"] = type, ["is_trigger"] = isTrigger };
        if (places != null)
            _places[thing] = places;
        return thing;
    }

    /// <summary>Tells when the hero comes to these cells, and when it leaves them.</summary>
    private Plain Mark(int[] places) => ForPiece("MazeOnCollision", Join(Place("Mark"), "collision", places, isTrigger: true));

    private Plain ForPiece(string kind, Thing piece) => new Plain(this, kind, "Start", "In", "Out").Set("object", Reference.ToPlace(piece));

    private static Table Numbered(Table places)
    {
        var map = new Table(places.Count);
        foreach (var (key, cells) in places)
            map[key is Thing thing ? thing.PlaceId : key] = cells;
        return map;
    }
}
