using Playhouse.Games.Shapes;
using Stage;

namespace Director;

/// <summary>Lets shapes drift about with their trails, to be looked at and measured.</summary>
internal sealed class ShapeFlight : Component
{
    public const int Count = 12;

    private GameField _field = null!;

    public static void AddTo(SceneObject root, Camera camera)
    {
        var (shapes, _, trails) = root.AddPools();
        var field = new GameField
        {
            mShapePool = shapes,
            mTrails = trails,
            mShapeColors = ShapeTables.Colors,
            mShapeSizes = ShapeTables.Sizes,
            mShapeSpeeds = ShapeTables.Speeds,
            _corner = root.AddWalls(camera),
        };
        root.Add("Flight", field, new ShapeFlight { _field = field });
    }

    protected internal override void OnStart()
    {
        var colors = ShapeTables.Colors._items;
        for (var i = 0; i < Count; i++)
        {
            var shape = _field.CreateShape(new ShapeEntity
            {
                FormId = PieceTemplates.Forms[i % PieceTemplates.Forms.Length],
                ColorId = colors[i % colors.Count].Id,
                SizeId = "small",
                SpeedId = 75,
                Direction = EntityDirection.Up + i % 8,
                Position = ((i % 4 - 1.5f) * 2.4f, (i / 4 - 1) * 2.6f),
            })!;
            shape.AppearEvent.Add(static shape => shape.Fly());
        }
    }
}
