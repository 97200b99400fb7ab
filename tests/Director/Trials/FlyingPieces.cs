using Playhouse.Games.Shapes;
using Stage;

namespace Director.Trials;

/// <summary>Twelve shapes that drift about with their trails.</summary>
internal sealed class FlyingPieces : Component
{
    internal ObjectPool _shapes = null!;
    internal TrailManager _trails = null!;

    protected internal override void OnStart()
    {
        var colors = ShapeTables.Colors._items;
        for (var i = 0; i < 12; i++)
        {
            var form = PieceTemplates.Forms[i % PieceTemplates.Forms.Length];
            var shape = _shapes.Allocate(form)!.Get<Shape>()!;
            shape.Color = colors[i % colors.Count].Color;
            shape.Scale = 0.65f;
            shape.Speed = 1;
            shape.Direction = i % 2 == 0 ? (1, 1) : (1, -1);
            shape.Transform.Position = ((i % 4 - 1.5f) * 3.5f, (i / 4 - 1) * 2.6f);
            shape.Trail = _trails.CreateTrail(form)!;
            shape.Trail.Transform.Position = shape.Transform.Position;
            shape.Trail.Transform.Scale = shape.Transform.Scale;
            shape.Trail.Source = shape.Transform;
            shape.AppearEvent.Add(static shape => shape.Fly());
            shape.Appear();
        }
    }
}
