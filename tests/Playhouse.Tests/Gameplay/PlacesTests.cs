using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class PlacesTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _thing;

    public PlacesTests() => _thing = _host.Root.Add("thing", at: (0, 0, 5));

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_grid_is_filled_row_by_row_around_the_origin()
    {
        var grid = Add(new ConfigureGridPositions { _gridData = new GridData { _rows = 2, _columns = 3, _cellSize = 1 } });
        Assert.Contains("call Setup first", Assert.Throws<InvalidOperationException>(() => grid.ConfigurePosition(_thing)).Message);
        grid.Setup();
        grid.Setup();
        _thing.SetParent(grid.SceneObject);
        Assert.Equal([(-1, -0.5f), (0, -0.5f), (1, -0.5f), (-1, 0.5f), (0, 0.5f), (1, 0.5f), (-1, -0.5f)], Places(grid, 7));
        grid.Setup();
        grid.ShuffleListPositions();
        Assert.Equal(6, Places(grid, 6).Distinct().Count());
    }

    [Fact]
    public void Points_and_steps_start_over_when_disposed()
    {
        Vector3[] table = [(1, 1), (2, 2), (3, 3)];
        var points = Add(new ConfigurePositionByPoints { _positionPoints = table });
        Assert.Equal([(1, 1), (2, 2), (3, 3), (1, 1)], Places(points, 4));
        points.Dispose();
        Assert.Equal([(1, 1)], Places(points, 1));

        var row = Add(new ConfigurePositionByDistance { _beginPosition = (1, 0), _distancePosition = (2, 0) });
        Assert.Equal([(1, 0), (3, 0), (5, 0)], Places(row, 3));
        row.Dispose();
        Assert.Equal([(1, 0)], Places(row, 1));

        for (var i = 0; i < 10; i++)
            points.ShuffleListPositions();
        Assert.Equal([(1, 1), (2, 2), (3, 3)], table);
    }

    [Fact]
    public void An_area_follows_its_target()
    {
        var area = Add(new ConfigurePositionInBounds { _size = (4, 2) });
        area.Transform.Position = (10, 20, 3);
        Assert.All(Places(area, 50), place => Assert.True(place is { X: >= 8 and <= 12, Y: >= 19 and <= 21, Z: 0 }));
    }

    [Theory]
    [InlineData(20, 4)]
    [InlineData(-20, -4)]
    [InlineData(2, 2)]
    public void A_toy_stays_wholly_on_the_screen(float asked, float x)
    {
        AddCamera(halfWidth: 5);
        var clamper = Add(new InScreenBoundsPositionClamper { _boundSize = new(default, (2, 2)) });
        clamper.SetPosition((asked, 0));
        Assert.Equal(x, clamper.Transform.Position.X, 0.001f);
    }

    [Fact]
    public void A_background_never_shows_its_edges_also_after_a_zoom()
    {
        var camera = AddCamera(halfWidth: 5);
        var clamper = Add(new ScreenPositionClamper { _boundSize = new(default, (20, 20)) });
        Assert.Equal(5, clamper.GetValue((9, 0)).X, 0.001f);
        camera.Size /= 2;
        Assert.Equal(7.5f, clamper.GetValue((9, 0)).X, 0.001f);
        clamper.ChangeData(new BoundsData { _boundsExtents = new(default, (10, 10)) });
        Assert.Equal(-2.5f, clamper.GetValue((-9, 0)).X, 0.001f);
    }

    [Fact]
    public void Only_positions_outside_are_told_of()
    {
        var told = new List<Vector2>();
        var bounds = _thing.Add(new SimpleBoundsPositionClamper { _offset = (1, 0), _boundSize = new(default, (2, 2)) });
        var calculator = Add(new OutOfBoundsDirectionCalculator { _valueGetter = bounds });
        calculator._directionCalculated.Add(told.Add);
        foreach (var x in (float[])[0, 2, 2.5f, -0.5f])
            calculator.SetPosition((x, 0.5f));
        Assert.Equal([(2.5f, 0.5f), (-0.5f, 0.5f)], told);
    }

    [Fact]
    public void A_toy_on_a_line_comes_back_to_it_and_to_the_screen()
    {
        AddCamera(halfWidth: 5);
        _thing.Transform.Position = (0, 1);
        var clamper = _thing.Add(new InScreenBoundsByCoordinatePositionClamper
        {
            _coordinateFreezer = _thing.Add(new VerticalDisplacementFreezer()),
            _inScreenClamper = _thing.Add(new InScreenBoundsPositionClamper()),
        });
        _thing.Transform.Position = (8, 2);
        clamper.SetPosition((0, 0));
        Assert.Equal(0, Vector3.Distance((5, 1), _thing.Transform.Position), 0.001f);
    }

    [Fact]
    public void An_object_is_moved_on_until_its_place_is_free()
    {
        var unplaced = new List<SceneObject>();
        var obstacle = new Square();
        _host.Root.Add("rock", at: (1, 0), obstacle);
        var checker = new OccupiedPlacesChecker { _objectShapeBounds = [obstacle] };
        var finder = new PlacedObjectsToFreePosition { _positionCount = 3 };
        finder._notFindPlaceForObject.Add(unplaced.Add);
        _host.Root.Add("places", new ConfigurePositionByPoints { _positionPoints = [(1.5f, 0), (3, 0), (-1, 0)] }, checker, finder);
        checker.Initialize();

        SceneObject[] things = [.. Enumerable.Range(0, 3).Select(_ => _host.Root.Add("thing", new Square()))];
        foreach (var thing in things)
            finder.OnPlacedObject(thing);

        Assert.Equal([3, -1, -1], things.Select(thing => thing.Transform.Position.X));
        Assert.Equal([things[2]], unplaced);
    }

    private T Add<T>(T component) where T : Component => _host.Root.Add(typeof(T).Name).Add(component);

    private Camera AddCamera(float halfWidth)
    {
        var camera = Add(new Camera());
        camera.Size *= halfWidth / ScreenBounds.GetScreenBounds().Extents.X;
        return camera;
    }

    private IEnumerable<Vector3> Places(ITransformPositionConfigurable configurable, int count)
    {
        var places = new Vector3[count];
        for (var i = 0; i < count; i++)
        {
            configurable.ConfigurePosition(_thing);
            places[i] = _thing.Transform.Position;
        }
        return places;
    }

    /// <summary>Two units wide, measured where it stands.</summary>
    private sealed class Square : Component, IObjectShapeBounds
    {
        private ShapeBorderPositionValues? _value;

        public void InitializeShapeBounds()
        {
            var at = Transform.Position;
            _value = new ShapeBorderPositionValues(at.X - 1, at.Y - 1, at.X + 1, at.Y + 1);
        }

        public ShapeBorderPositionValues GetValue()
        {
            if (_value == null)
                InitializeShapeBounds();
            return _value!;
        }
    }
}
